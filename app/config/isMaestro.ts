/**
 * Returns whether a test tool controls the browser in which the app runs. Always false outside
 * browsers.
 */
export const isMaestro = (): boolean => globalThis.navigator?.webdriver === true;
