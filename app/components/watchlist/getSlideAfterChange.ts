import { CARDS_PER_SLIDE } from './useWatchlistItemCarousel';

/**
 * Returns the slide to scroll to after cards were added or reordered. Returns null if the carousel
 * should not scroll, such as after a card was only removed.
 */
export function getSlideAfterChange(
  before: readonly string[],
  now: readonly string[],
): number | null {
  const [first, ...others] = now.filter((id) => !before.includes(id));
  const isAnyRemoved = before.some((id) => !now.includes(id));
  if (first !== undefined) {
    return others.length > 0 || isAnyRemoved ? 0 : Math.floor(now.indexOf(first) / CARDS_PER_SLIDE);
  }
  return !isAnyRemoved && now.some((id, index) => id !== before[index]) ? 0 : null;
}
