import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { getMediaQueries, type MediaQueries } from './mediaQueries';

/** Returns the size classes of the screen, which decide between layouts. */
export const useMediaQueries = (): MediaQueries =>
  getMediaQueries(useWindowDimensions(), useContext(SafeAreaFrameContext));
