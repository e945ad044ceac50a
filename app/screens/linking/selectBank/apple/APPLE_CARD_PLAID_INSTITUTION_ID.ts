import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';

/** Plaid has only one institution for Apple. Of Apple's products, it can link only the card. */
export const APPLE_CARD_PLAID_INSTITUTION_ID = PLAID_APPLE_INSTITUTION_ID;
