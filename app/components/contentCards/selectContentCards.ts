import type { ContentCard } from '~/platform/messaging/types';

export const isPlacedIn = (card: ContentCard, placements: readonly string[]): boolean =>
  !card.isControl && placements.some((placement) => placement === card.extras.placement);

function getPriority({ extras }: ContentCard): number {
  const priority = parseInt(extras.priority_level ?? '', 10);
  return Number.isNaN(priority) ? -1 : priority;
}

/**
 * Returns the cards with the highest priority, and lists control cards separately. Control cards
 * are for the control group of an experiment. They are not shown, but still hide cards with a lower
 * priority.
 */
export function selectContentCards(cards: readonly ContentCard[], placements: readonly string[]) {
  const candidates = cards.filter((card) => isPlacedIn(card, placements));
  const highest = Math.max(...candidates.map(getPriority));
  const kept = candidates.filter((card) => getPriority(card) === highest);
  return {
    contentCards: kept.filter(({ extras }) => extras.isControl !== 'true'),
    controlCards: kept.filter(({ extras }) => extras.isControl === 'true'),
  };
}
