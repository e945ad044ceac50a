/** Returns the address of a link that opens in the app. */
export const appLink = (path: string): string => `https://app.velmormoney.com${path}`;
