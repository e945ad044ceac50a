/*
 * Lets tests follow the calls without a native splash screen.
 */
import { createFake } from '../testing/createFake';
import type { Splash } from './types';

export const splash = createFake<Splash>(() => ({
  preventAutoHide: async () => {},
  hide: async () => {},
}));
