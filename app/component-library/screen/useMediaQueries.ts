import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { getMediaQueries, type MediaQueries } from './mediaQueries';

/**
 * Returns the dimensions and size classes of the screen, such as `isSmallScreen`, for choosing a
 * layout.
 */
export const useMediaQueries = (): MediaQueries =>
  getMediaQueries(useWindowDimensions(), useContext(SafeAreaFrameContext));
