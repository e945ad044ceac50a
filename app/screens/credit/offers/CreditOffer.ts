/*
 * Holds the offer type and the rules for reading an offer.
 */
import type { CreditOffersQuery } from './CreditOffers.generated';

export type CreditOffer = Extract<
  NonNullable<CreditOffersQuery['viewer']>['offers'][number],
  { __typename: 'CreditScorePlacementOffer' }
>;

export const OFFER_POSITION = 'credit recommendations';

/**
 * The threshold itself counts as reached: with 650, a score of 650 gets `value` and 649 gets
 * `lowScoreValue`, which may be null.
 */
export const getCreditBasedValue = <Value>(
  {
    value,
    creditThreshold,
    lowScoreValue,
  }: { value: Value; creditThreshold: number | null; lowScoreValue: Value | null },
  score: number,
): Value | null => (creditThreshold === null || score >= creditThreshold ? value : lowScoreValue);

export const getOfferLink = ({ action }: CreditOffer): string =>
  action.__typename === 'CreditOfferActionLink' ? action.url : action.name;
