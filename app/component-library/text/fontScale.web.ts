const DEFAULT_FONT_SIZE = 16;

/**
 * The text size that the user chose in the browser, as a factor. Browsers apply it only to
 * relative sizes, and ours are in px. It can't change while the page is open.
 */
export const fontScale: number =
  typeof document === 'undefined'
    ? 1
    : parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE || 1;
