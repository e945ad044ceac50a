import type { CardDetails } from '~/platform/cardPayments/types';

const ZIP_LENGTH = 5;

/** The kit calls a card complete before its ZIP code is typed to the end. */
export const isCardReady = (card: CardDetails): boolean =>
  card.complete &&
  card.validNumber === 'Valid' &&
  card.validCVC === 'Valid' &&
  Boolean(card.expiryYear) &&
  card.postalCode.length === ZIP_LENGTH;
