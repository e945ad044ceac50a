import { PLAID_APPLE_INSTITUTION_ID } from '~/models/accounts/PLAID_APPLE_INSTITUTION_ID';

/**
 * The Apple Card is Apple's only product that Plaid can link, so Apple's ID also identifies the
 * card.
 */
export const APPLE_CARD_PLAID_INSTITUTION_ID = PLAID_APPLE_INSTITUTION_ID;
