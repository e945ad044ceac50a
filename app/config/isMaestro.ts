/** Whether a test tool controls the app. Automated browsers set `navigator.webdriver`. */
export const isMaestro = (): boolean => globalThis.navigator?.webdriver === true;
