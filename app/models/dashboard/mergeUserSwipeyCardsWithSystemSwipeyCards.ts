import type { DashboardState } from '~/state/slices/dashboard/dashboardReducer';
import { refillSlots } from './refillSlots';

interface Lists<Card> {
  userSwipeyCardsMap: DashboardState['userSwipeyCardsConfig'];
  systemSwipeyCards: readonly Card[];
}

export function mergeUserSwipeyCardsWithSystemSwipeyCards<Card extends { cardType: string }>({
  userSwipeyCardsMap: stored,
  systemSwipeyCards,
}: Lists<Card>) {
  const cards = refillSlots(systemSwipeyCards, stored).map((card) => ({
    ...card,
    isEnabled: stored[card.cardType]?.isEnabled ?? true,
  }));
  // At least one card must be enabled, but the user’s only enabled card may no longer be available.
  if (cards[0] && !cards.some(({ isEnabled }) => isEnabled)) cards[0].isEnabled = true;
  return cards;
}
