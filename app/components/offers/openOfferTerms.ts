/*
 * Opens the terms for offers and third-party links, without returning a result.
 */
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export const openOfferTerms = (): void =>
  void openExternalLink(URLS.VELMOR_MONEY_TERMS_OFFERS_AND_THIRD_PARTY_LINKS);
