const SWITCHES: { canViewTagIgnoreFrom: boolean } = { canViewTagIgnoreFrom: false };

/** Returns which features of tags are turned on. Users cannot see the others yet. */
export const useTagsFeatureRollout = () => SWITCHES;
