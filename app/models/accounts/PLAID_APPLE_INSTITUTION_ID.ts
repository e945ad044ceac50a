/** Apple, as the bank-link provider knows it. */
export const PLAID_APPLE_INSTITUTION_ID = 'ins_136439';
