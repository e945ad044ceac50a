/*
 * Acts in tests as if the user cancels each sign-in and no late link arrives.
 */
import { createFake } from '../testing/createFake';
import type { AuthBrowser } from './types';

export const authBrowser = createFake<AuthBrowser>(() => ({
  open: async () => ({ type: 'cancel' }),
  waitForLateReturn: () => new Promise(() => {}),
}));
