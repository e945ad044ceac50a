import { mediaQueries, Text } from '~/component-library';

/** The heading of the form, chosen once for the screen that the app starts on. */
export const Title = /* @__PURE__ */ (() => {
  const { mediaWidth, mediaHeight, isSmallWideAndroid } = mediaQueries();
  if (mediaWidth === 'small' || isSmallWideAndroid) return Text.HeadingSmall;
  return mediaWidth === 'large' && mediaHeight === 'large' ? Text.HeadingXLarge : Text.HeadingLarge;
})();
