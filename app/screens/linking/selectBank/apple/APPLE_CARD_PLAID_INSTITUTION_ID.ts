import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';

/** The provider knows Apple only as one institution, whose card it is that can be linked. */
export const APPLE_CARD_PLAID_INSTITUTION_ID = PLAID_APPLE_INSTITUTION_ID;
