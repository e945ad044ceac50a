const PLACEMENTS = ([1, 2, 3, 4, 5, 6] as const).map((number) => `Dashboard_${number}` as const);
const LOADERS = 2;

export type ColumnItem<Card> =
  { card: Card; showLoader: boolean } | { placement: (typeof PLACEMENTS)[number] };

/**
 * Mixes the dashboard’s cards with six places for messages. One place follows each card that had
 * content on the last visit (`hasRendered`). The other places are at the end.
 */
export function layOutColumn<Card extends { hasRendered?: boolean | undefined }>(
  cards: readonly Card[],
  hasViewer: boolean,
): ColumnItem<Card>[] {
  const isKnown = cards.filter(({ hasRendered }) => hasRendered).length >= LOADERS;
  const loading = isKnown
    ? cards.filter(({ hasRendered }) => hasRendered !== false).slice(0, LOADERS)
    : cards;
  const slots = hasViewer ? PLACEMENTS.map((placement) => ({ placement })) : [];
  const column = cards.flatMap((card) => [
    { card, showLoader: loading.includes(card) },
    ...(card.hasRendered ? slots.splice(0, 1) : []),
  ]);
  return [...column, ...slots];
}
