import type { WebCookies } from './types';

/** Does nothing, because a page can't access the cookies of other sites. */
export const webCookies: WebCookies = { clear: async () => {} };
