/**
 * The cards that the user arranged take each other's places, in the user's order. One that came
 * later keeps the place that it was meant for.
 */
export function refillSlots<Card extends { cardType: string }>(
  cards: readonly Card[],
  stored: Readonly<Record<string, { position?: number }>>,
): Card[] {
  const positionOf = (card: Card) => stored[card.cardType]?.position;
  const isArranged = (card: Card) => positionOf(card) !== undefined;
  const arranged = cards.filter(isArranged).sort((a, b) => positionOf(a)! - positionOf(b)!);
  return cards.map((card) => (isArranged(card) ? arranged.shift()! : card));
}
