/*
 * Turns content cards into labelled offer groups: sorts the classic cards by title, assigns them
 * by placement, and keeps one card per link within each group.
 */
import type { ContentCard } from '~/platform/messaging/types';

export interface OfferGroup {
  placementLabel: string;
  cards: ContentCard[];
  sortOrder: number;
}

/**
 * The order of these keys sets `sortOrder`. Numbers are assigned before empty groups are removed,
 * so they can have gaps.
 */
const LABELS = {
  Offer_Velmor: 'Velmor',
  Offer_Insurance: 'Insurance',
  Offer_Cash_Back: 'Cash Back',
  Offer_Banking: 'Banking',
  Offer_Bills: 'Bills',
  Offer_Wellbeing: 'Wellbeing',
  Offer_Credit_Building: 'Credit Building',
};

function newestPerLink(cards: ContentCard[]): ContentCard[] {
  const newest = new Map<string | undefined, ContentCard>();
  for (const card of cards) {
    const rival = newest.get(card.url);
    // On a tie the earlier card stays. Cards without a link share the key undefined, so only one
    // of them remains per group.
    if (!rival || (rival.created ?? 0) < (card.created ?? 0)) newest.set(card.url, card);
  }
  return cards.filter((card) => newest.get(card.url) === card);
}

/** Groups the offers by category and sorts them by title. Leaves out empty categories. */
export function getOfferContentCards(cards: readonly ContentCard[]): OfferGroup[] {
  const byTitle = cards
    .filter(({ type }) => type === 'Classic')
    .sort((a, b) => (a.title ?? '').localeCompare(b.title ?? ''));
  return Object.entries(LABELS)
    .map(([placement, placementLabel], index) => ({
      placementLabel,
      cards: newestPerLink(byTitle.filter(({ extras }) => extras.placement === placement)),
      sortOrder: index + 1,
    }))
    .filter((group) => group.cards.length > 0);
}
