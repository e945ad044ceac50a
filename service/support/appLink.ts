/** The address under which the app follows one of its own links. */
export const appLink = (path: string): string => `https://app.velmormoney.com${path}`;
