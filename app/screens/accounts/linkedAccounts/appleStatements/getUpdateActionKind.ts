export type UpdateActionKind = 'update-connection' | 'import-statements' | 'none';

interface Viewer {
  hasPlaidAppleCardAccount: boolean;
  isApplePlaidIntegrationCohort: boolean;
}

/**
 * Returns how the user can update the connection. Only some users can link Apple’s accounts
 * directly, and all others must upload statements. Returns `none` once the accounts are linked.
 */
export function getUpdateActionKind(viewer: Viewer): UpdateActionKind {
  if (viewer.hasPlaidAppleCardAccount) return 'none';
  return viewer.isApplePlaidIntegrationCohort ? 'update-connection' : 'import-statements';
}
