const SWITCHES: { canViewTagIgnoreFrom: boolean } = { canViewTagIgnoreFrom: false };

/** What tags can do that users don't get to see yet. */
export const useTagsFeatureRollout = () => SWITCHES;
