/*
 * Saves the carousel's cards by type, with the array index as `position`. If a type occurs twice,
 * the later entry wins.
 */
import { setUserSwipeyCards } from '~/state/slices/dashboard/setUserSwipeyCards';

export const setSwipeyCards = (cards: readonly { cardType: string; isEnabled: boolean }[]): void =>
  void setUserSwipeyCards(
    Object.fromEntries(
      cards.map(({ cardType, isEnabled }, position) => [
        cardType,
        { cardType, isEnabled, position },
      ]),
    ),
  );
