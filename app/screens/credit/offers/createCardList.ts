/*
 * Selects the offers that suit the user and turns them into card data. The offers are shuffled
 * first, then filtered by score and category, and car insurance is finally moved to the front.
 */
import { getRemoteImageSource } from '~/config/getRemoteImageSource';
import { shuffle } from '~/utilities/values/shuffle';
import { type CreditOffer, getCreditBasedValue, getOfferLink } from './CreditOffer';
import { openOffer } from './openOffer';

/**
 * The lower bound is inclusive and the upper one exclusive: with 600 and 700, a score of 600
 * passes and 700 does not. A missing bound sets no limit.
 */
export const meetsCreditScoreRequirement = (
  requirement: CreditOffer['creditScoreRequirement'],
  score: number,
): boolean => score >= (requirement?.gte ?? -Infinity) && score < (requirement?.lt ?? Infinity);

export function meetsCreditBasedOfferCategoryRequirement(
  requirement: CreditOffer['creditBasedOfferCategoryRequirement'],
  categories: readonly string[] | null,
): boolean {
  // Without known categories, even an offer without a requirement is rejected.
  if (!categories) return false;
  const isMet = (category: string) => categories.includes(category);
  // A missing list is no obstacle, but an empty `or` list can never be met, whereas an empty `and`
  // list always is.
  return (requirement?.and?.every(isMet) ?? true) && (requirement?.or?.some(isMet) ?? true);
}

export function makeCarInsuranceFirstOffer<Card extends { slug: string }>(cards: Card[]): Card[] {
  const place = cards.findIndex(({ slug }) => slug === 'car-insurance');
  // Changes the array in place. Neither -1 (not found) nor 0 (already first) needs a move.
  if (place > 0) cards.unshift(...cards.splice(place, 1));
  return cards;
}

export function createCardList({
  creditScore,
  offers,
  offerCategories,
}: {
  creditScore: number;
  offers: readonly CreditOffer[];
  offerCategories: readonly string[] | null;
}) {
  const cards = shuffle(offers).flatMap((offer, position) =>
    meetsCreditScoreRequirement(offer.creditScoreRequirement, creditScore) &&
    meetsCreditBasedOfferCategoryRequirement(
      offer.creditBasedOfferCategoryRequirement,
      offerCategories,
    )
      ? {
          name: offer.name,
          slug: offer.slug,
          circleColor: offer.circleColor,
          image: getRemoteImageSource(offer.image).uri,
          title: getCreditBasedValue(offer.title, creditScore),
          description: getCreditBasedValue(offer.description, creditScore),
          cta: getCreditBasedValue(offer.cta, creditScore),
          link: getOfferLink(offer),
          action: () => openOffer(offer, creditScore, position),
        }
      : [],
  );
  return makeCarInsuranceFirstOffer(cards);
}

export type Recommendation = ReturnType<typeof createCardList>[number];
