import type { ContentCard } from '~/platform/messaging/types';
import { useContentCardTestStore } from '~/state/stores/contentCardTest/useContentCardTestStore';

/**
 * Always returns undefined, because the app contains no mock cards to show instead of the real
 * ones.
 */
export function useTestContentCards(): readonly ContentCard[] | undefined {
  useContentCardTestStore((state) => state.mockCards);
  return undefined;
}
