import type { ContentCard } from '~/platform/messaging/types';
import { useContentCardTestStore } from '~/state/stores/contentCardTest/useContentCardTestStore';

/** The debug menu stores a choice of mock cards, but this build holds none for any of them. */
export function useTestContentCards(): readonly ContentCard[] | undefined {
  useContentCardTestStore((state) => state.mockCards);
  return undefined;
}
