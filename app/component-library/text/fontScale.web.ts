const DEFAULT_FONT_SIZE = 16;

/**
 * The text size that the user has set in the browser, as a factor. Browsers apply it only to
 * relative sizes, but the app's sizes are in px. Read only once, when the page loads.
 */
export const fontScale: number =
  typeof document === 'undefined'
    ? 1
    : parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE || 1;
