const DEFAULT_FONT_SIZE = 16;

/**
 * The text size that the user has set in the browser, as a factor. Browsers do not enlarge sizes in
 * px, so the app multiplies its font sizes by this factor.
 */
export const fontScale: number =
  typeof document === 'undefined'
    ? 1
    : parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE || 1;
