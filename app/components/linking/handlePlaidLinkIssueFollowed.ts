/*
 * Handles the sign-in window's event that a user wants to follow a bank's problem. It reads the
 * issue from the raw metadata, has the service save the subscription, and then tracks the outcome
 * and shows it in a toast.
 */
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { Toast } from '~/component-library';
import { plaidLinkIssueFollowed } from '~/mutations/linking/plaidLinkIssueFollowed';
import { logger } from '~/utilities/logger/logger';
import { isIssueUnknown, readFollowedIssue } from './readFollowedIssue';

/**
 * Subscribes the user to a notification for when a bank's connection issue is resolved. If that
 * fails, shows an error and throws.
 */
export async function handlePlaidLinkIssueFollowed(
  rawMetadata: Record<string, unknown>,
  institutionConnectPurpose: string,
): Promise<void> {
  // Separates `issueDetectedAt`, because the request is sent without it. The logs and some of the
  // events add it again.
  const { issueDetectedAt, ...issue } = readFollowedIssue(rawMetadata);
  const { institutionName } = issue;
  const record = { rawMetadata, ...issue, institutionConnectPurpose, issueDetectedAt };
  logger.info('Handling ISSUE_FOLLOWED event with metadata', record);
  if (isIssueUnknown({ ...issue, issueDetectedAt })) {
    // Only logged. The request is still sent, with "unknown" in place of a missing id.
    logger.error('Critical issue metadata is missing from Plaid event', record);
  }

  try {
    await plaidLinkIssueFollowed({ ...issue, institutionConnectPurpose });
  } catch (error) {
    logger.error('Failed to process ISSUE_FOLLOWED event', { error, ...record });
    trackPlaidEvent('Plaid Issue Subscription Followed Failure', { ...issue, issueDetectedAt });
    Toast.show({
      variant: 'warning',
      description: `Sorry, we couldn't set up notifications for ${institutionName}. Please try again.`,
    });
    trackPlaidEvent('Plaid Issue Subscription Error Toast Shown Toast Displayed', {
      ...issue,
      is_error: true,
    });
    // Tells the caller about the failure and skips the steps below, which report success.
    throw error;
  }

  trackPlaidEvent('Plaid Issue Subscription Followed', {
    ...issue,
    rawMetadata: JSON.stringify(rawMetadata),
  });
  logger.info('Successfully processed ISSUE_FOLLOWED event');
  Toast.show({
    variant: 'success',
    description: `We'll notify you when the connection issue with ${institutionName} is resolved.`,
  });
  trackPlaidEvent('Plaid Issue Subscription Success Toast Shown Toast Displayed', {
    ...issue,
    is_error: false,
    issueDetectedAt,
  });
}
