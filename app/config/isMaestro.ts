/** Whether a tool drives the app: browsers under automation say so. */
export const isMaestro = (): boolean => globalThis.navigator?.webdriver === true;
