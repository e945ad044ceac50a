/**
 * Turns the states of a bank connection into a title, a color and usually an explanation for the
 * user. The checks run from the most urgent to the least, and the first match returns, so their
 * order decides what a connection with several problems is called. A connection that needs the
 * user's attention is reported as such even if the bank is down, because relinking is something
 * the user can do.
 */
interface Connection {
  appName: string;
  institutionName: string;
  status: string;
  metaStatus: string;
  /**
   * The state of data deliveries from the bank: `healthy`, `degraded` (delayed), `down` or
   * `unsupported`. Null means `healthy`.
   */
  updateStatus: string | null | undefined;
}

interface InstitutionStatus {
  title: string;
  color: 'qz-color-text-semantic-metricWarning' | 'qz-color-text-semantic-success';
  /** Missing for an unsupported bank, because the screen shows a longer explanation instead. */
  description?: string;
}

const WARNING = 'qz-color-text-semantic-metricWarning';

export function describeInstitutionStatus(connection: Connection): InstitutionStatus {
  const { appName, institutionName: bank, status, metaStatus } = connection;
  const updateStatus = connection.updateStatus ?? 'healthy';
  if (metaStatus === 'requires_attention') {
    return {
      title: 'Action Required',
      color: WARNING,
      description: `${bank} is currently disconnected from ${appName}, so your transaction and balance information is not updating. Please relink ${bank} to ${appName} in order to begin automatically updating your information.`,
    };
  }
  if (updateStatus === 'down') {
    return {
      title: 'Temporary Issue',
      color: WARNING,
      description: `${bank} is having trouble connecting with ${appName}, so your transaction and balance information is not currently updating. This will be resolved soon and your information will automatically begin populating.`,
    };
  }
  // Comes before the check of `status`, so a deprecated connection with late data is called
  // delayed, not unsupported.
  if (updateStatus === 'degraded') {
    return {
      title: 'Delayed',
      color: WARNING,
      description: `Transactions and/or balance information may be delayed due to connectivity issues with ${bank}. New data will automatically populate when we receive it.`,
    };
  }
  // Any other update state counts as healthy here, unless the connection is deprecated. With
  // `status` at `deprecated` and no update state, the result is `Unsupported`.
  if (updateStatus !== 'unsupported' && status !== 'deprecated') {
    return {
      title: 'Healthy',
      color: 'qz-color-text-semantic-success',
      description: `${bank} is currently successfully linked to ${appName}. Transaction and balance information from ${bank} will automatically sync on a regular schedule.`,
    };
  }
  return { title: 'Unsupported', color: WARNING };
}
