import { mediaQueries, Text } from '~/component-library';

/** The heading of the sign-up form. Its size depends on the screen size when the app starts. */
export const Title = /* @__PURE__ */ (() => {
  const { mediaWidth, mediaHeight, isSmallWideAndroid } = mediaQueries();
  if (mediaWidth === 'small' || isSmallWideAndroid) return Text.HeadingSmall;
  return mediaWidth === 'large' && mediaHeight === 'large' ? Text.HeadingXLarge : Text.HeadingLarge;
})();
