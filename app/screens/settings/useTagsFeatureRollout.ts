const SWITCHES: { canViewTagIgnoreFrom: boolean } = { canViewTagIgnoreFrom: false };

/** Returns which of the tag features are already visible to users. */
export const useTagsFeatureRollout = () => SWITCHES;
