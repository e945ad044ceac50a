/**
 * Puts the cards into the order that the user chose, which is stored as their positions. Newer
 * cards have no stored position, so they keep their place.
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
