import type { Splash } from './types';

// Does nothing, because browsers have no splash screen. They show the page itself while it loads.
export const splash: Splash = { preventAutoHide: async () => {}, hide: async () => {} };
