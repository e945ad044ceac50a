/*
 * Saves the order and settings of the card list as an object keyed by card type. A card's index in
 * the array becomes its `position`.
 */
import { setUserCards } from '~/state/slices/dashboard/setUserCards';

interface Card {
  cardType: string;
  isEnabled: boolean;
  hasRendered?: boolean | undefined;
}

export const setDashboardCards = (cards: readonly Card[]): void =>
  void setUserCards(
    Object.fromEntries(
      cards.map(({ cardType, isEnabled, hasRendered }, position) => [
        cardType,
        { cardType, isEnabled, position, hasRendered },
      ]),
    ),
  );
