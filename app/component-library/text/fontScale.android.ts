/** Always 1, because `PixelRatio.getFontScale()` contains the user's text size on Android. */
export const fontScale: number = 1;
