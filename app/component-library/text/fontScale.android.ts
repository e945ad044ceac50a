/**
 * Always 1, because `PixelRatio.getFontScale()` already returns the user's text size on Android.
 * Callers multiply the two.
 */
export const fontScale: number = 1;
