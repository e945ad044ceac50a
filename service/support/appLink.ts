/**
 * Puts `path` straight after the app's address, so it must begin with a slash.
 */
export const appLink = (path: string): string => `https://app.velmormoney.com${path}`;
