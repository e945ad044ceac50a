import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { getMediaQueries, type MediaQueries } from './mediaQueries';

/** The screen size classes that layouts branch on. */
export const useMediaQueries = (): MediaQueries =>
  getMediaQueries(useWindowDimensions(), useContext(SafeAreaFrameContext));
