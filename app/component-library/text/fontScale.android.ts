/**
 * Always 1. Callers multiply it by `PixelRatio.getFontScale()`, which is already the user's text
 * size on Android.
 */
export const fontScale: number = 1;
