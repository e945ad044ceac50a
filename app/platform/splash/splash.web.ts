import type { Splash } from './types';

// The browser shows the page itself while it loads.
export const splash: Splash = { preventAutoHide: async () => {}, hide: async () => {} };
