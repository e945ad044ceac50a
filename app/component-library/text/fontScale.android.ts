/**
 * A factor that changes nothing, because on Android, `PixelRatio.getFontScale()` already contains
 * the user's text size.
 */
export const fontScale: number = 1;
