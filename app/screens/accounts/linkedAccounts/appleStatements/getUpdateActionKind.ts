export type UpdateActionKind = 'update-connection' | 'import-statements' | 'none';

interface Viewer {
  hasPlaidAppleCardAccount: boolean;
  isApplePlaidIntegrationCohort: boolean;
}

/**
 * Returns how the user can update an account whose data comes from uploaded Apple statements.
 * `update-connection` links the account directly, and `none` means that the user has already done
 * so.
 */
export function getUpdateActionKind(viewer: Viewer): UpdateActionKind {
  if (viewer.hasPlaidAppleCardAccount) return 'none';
  return viewer.isApplePlaidIntegrationCohort ? 'update-connection' : 'import-statements';
}
