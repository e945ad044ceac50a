/*
 * Gives each card callbacks that switch it on or off and move it by one place. They hand an
 * updater function to setCardsState, so the caller keeps the list.
 */
import { showAlert } from '~/navigation/helpers/showAlert';

export interface CardItem {
  cardType: string;
  isEnabled: boolean;
  label: string;
}

export interface CardActions {
  toggle: () => void;
  moveUp: () => void;
  moveDown: () => void;
}

interface List<Card> {
  cards: readonly Card[];
  setCardsState: (change: (previous: readonly Card[]) => Card[]) => void;
  requireOneCard: boolean;
}

const explainLastCard = () =>
  void showAlert({
    title: 'One Instant Insight Card Required',
    message: 'You must have at least one card active in your Instant Insights.',
    buttons: [{ text: 'Got It', variant: 'primary', closeOnPress: true }],
  });

export function getCardActions<Card extends CardItem>({
  cards,
  setCardsState,
  requireOneCard,
}: List<Card>): (Card & CardActions)[] {
  const isOneLeft = cards.filter(({ isEnabled }) => isEnabled).length === 1;
  return cards.map((card, index) => {
    const moveTo = (place: number) => {
      // The first card cannot go up and the last cannot go down; the setter is then not called.
      if (place < 0 || place >= cards.length) return;
      setCardsState((previous) => {
        // Removes the card, then inserts it: A moved to place 1 in A,B,C gives B,C and then B,A,C.
        // Card types must be unique, or duplicates would disappear here.
        const others = previous.filter(({ cardType }) => cardType !== card.cardType);
        return [...others.slice(0, place), card, ...others.slice(place)];
      });
    };
    const toggle = () => {
      // Blocks only switching off the last enabled card.
      if (requireOneCard && isOneLeft && card.isEnabled) return explainLastCard();
      setCardsState((previous) =>
        previous.map((one) =>
          one.cardType === card.cardType ? { ...card, isEnabled: !card.isEnabled } : one,
        ),
      );
    };
    return { ...card, toggle, moveUp: () => moveTo(index - 1), moveDown: () => moveTo(index + 1) };
  });
}
