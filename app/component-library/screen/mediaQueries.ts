import { Dimensions } from 'react-native';

type SizeClass = 'small' | 'medium' | 'large';

interface Size {
  width: number;
  height: number;
}

export interface MediaQueries {
  screenWidth: number;
  screenHeight: number;
  aspectRatio: number;
  orientation: 'landscape' | 'portrait';
  mediaWidth: SizeClass;
  mediaHeight: SizeClass;
  isSmallScreen: boolean;
  isSmallWideAndroid: boolean;
  isTallNarrowAndroid: boolean;
  isPortrait: boolean;
  isLandscape: boolean;
}

const classify = (length: number, small: number, medium: number): SizeClass => {
  if (length <= small) return 'small';
  return length <= medium ? 'medium' : 'large';
};

function computeMediaQueries(window: Size, frame: Size): MediaQueries {
  const aspectRatio = frame.width / frame.height;
  const isLandscape = frame.width >= frame.height;
  const mediaWidth = classify(window.width, 320, 375);
  const mediaHeight = classify(window.height, 568, 700);
  return {
    screenWidth: frame.width,
    screenHeight: frame.height,
    aspectRatio,
    orientation: isLandscape ? 'landscape' : 'portrait',
    mediaWidth,
    mediaHeight,
    isSmallScreen: mediaHeight !== 'large',
    isSmallWideAndroid: mediaWidth === 'small' || (aspectRatio > 0.55 && mediaWidth !== 'large'),
    isTallNarrowAndroid: aspectRatio <= 0.41,
    isPortrait: !isLandscape,
    isLandscape,
  };
}

let last: { key: string; queries: MediaQueries } | undefined;

/**
 * Returns the size classes of a window. The object stays the same until a dimension changes, so
 * that callers can compare it by identity.
 */
export function getMediaQueries(window: Size, frame: Partial<Size> | null = null): MediaQueries {
  const { width = window.width, height = window.height } = frame ?? {};
  const key = [window.width, window.height, width, height].join();
  if (last?.key !== key) {
    last = { key, queries: computeMediaQueries(window, { width, height }) };
  }
  return last.queries;
}

/** Returns the size classes of the current window, for code outside of components. */
export const mediaQueries = (): MediaQueries => getMediaQueries(Dimensions.get('window'));
