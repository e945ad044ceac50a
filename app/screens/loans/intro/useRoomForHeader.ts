import { usePxToBaseUnits, useStatusBarHeight } from '~/component-library';
import { getPlatformHeaderHeight } from '~/navigation/frames/topTabs/getPlatformHeaderHeight';

/** In base units: the header lies over the introduction. */
export const useRoomForHeader = (): number =>
  usePxToBaseUnits()(getPlatformHeaderHeight() + useStatusBarHeight());
