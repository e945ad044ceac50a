import type { WebCookies } from './types';

/** A page can't reach the cookies that the browser keeps for others. */
export const webCookies: WebCookies = { clear: async () => {} };
