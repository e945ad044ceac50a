export type UpdateActionKind = 'update-connection' | 'import-statements' | 'none';

interface Viewer {
  hasPlaidAppleCardAccount: boolean;
  isApplePlaidIntegrationCohort: boolean;
}

/** Who can link Apple's accounts directly is led there, once; everybody else imports files. */
export function getUpdateActionKind(viewer: Viewer): UpdateActionKind {
  if (viewer.hasPlaidAppleCardAccount) return 'none';
  return viewer.isApplePlaidIntegrationCohort ? 'update-connection' : 'import-statements';
}
