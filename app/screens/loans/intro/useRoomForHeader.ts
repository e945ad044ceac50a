import { usePxToBaseUnits, useStatusBarHeight } from '~/component-library';
import { getPlatformHeaderHeight } from '~/navigation/frames/topTabs/getPlatformHeaderHeight';

/**
 * Returns the padding above the loan introduction, in base units. Without it, the header would
 * cover the top of the introduction.
 */
export const useRoomForHeader = (): number =>
  usePxToBaseUnits()(getPlatformHeaderHeight() + useStatusBarHeight());
