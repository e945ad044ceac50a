import type { ContentCard } from '~/platform/messaging/types';
import { useContentCardTestStore } from '~/state/stores/contentCardTest/useContentCardTestStore';

/**
 * Returns the mock cards that were chosen in the debug menu. This build contains no mock cards, so
 * the result is always undefined.
 */
export function useTestContentCards(): readonly ContentCard[] | undefined {
  useContentCardTestStore((state) => state.mockCards);
  return undefined;
}
