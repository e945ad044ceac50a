export type UpdateActionKind = 'update-connection' | 'import-statements' | 'none';

interface Viewer {
  hasPlaidAppleCardAccount: boolean;
  isApplePlaidIntegrationCohort: boolean;
}

/**
 * Returns how the user can update an account that comes from uploaded Apple statements. Some users
 * can link such an account directly instead.
 */
export function getUpdateActionKind(viewer: Viewer): UpdateActionKind {
  if (viewer.hasPlaidAppleCardAccount) return 'none';
  return viewer.isApplePlaidIntegrationCohort ? 'update-connection' : 'import-statements';
}
