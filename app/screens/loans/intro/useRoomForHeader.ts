import { usePxToBaseUnits, useStatusBarHeight } from '~/component-library';
import { getPlatformHeaderHeight } from '~/navigation/frames/topTabs/getPlatformHeaderHeight';

/**
 * Returns the height of the header in base units. The introduction needs this space, because the
 * header covers its top.
 */
export const useRoomForHeader = (): number =>
  usePxToBaseUnits()(getPlatformHeaderHeight() + useStatusBarHeight());
