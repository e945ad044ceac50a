const SWITCHES: { canViewTagIgnoreFrom: boolean } = { canViewTagIgnoreFrom: false };

/** Returns which features of tags users can already see. */
export const useTagsFeatureRollout = () => SWITCHES;
