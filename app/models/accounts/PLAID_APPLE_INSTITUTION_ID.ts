/** The id of Apple at the provider that links banks. */
export const PLAID_APPLE_INSTITUTION_ID = 'ins_136439';
