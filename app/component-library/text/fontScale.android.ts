/** Android tells the user's text size as `PixelRatio.getFontScale()`. */
export const fontScale: number = 1;
