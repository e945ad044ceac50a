import type { ContentCard } from '~/platform/messaging/types';
import { useContentCardTestStore } from '~/state/stores/contentCardTest/useContentCardTestStore';

/**
 * Always returns undefined, because this build has no mock cards for the choices in the debug menu.
 */
export function useTestContentCards(): readonly ContentCard[] | undefined {
  useContentCardTestStore((state) => state.mockCards);
  return undefined;
}
