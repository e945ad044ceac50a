/*
 * Shows nothing in tests and accepts every login and update.
 */
import { createFake } from '../testing/createFake';
import type { SupportChat } from './types';

const accepted = async () => true;

export const supportChat = createFake<SupportChat>(() => ({
  present() {},
  presentMessageComposer() {},
  presentContent() {},
  loginUnidentifiedUser: accepted,
  setUserHash: accepted,
  loginUserWithUserAttributes: accepted,
  logout: accepted,
  sendTokenToIntercom: accepted,
  updateUser: accepted,
  logEvent() {},
  setThemeMode() {},
  onInitialized(callback) {
    // Runs the callback before returning, so tests need no timer, and the returned function has
    // nothing left to remove.
    callback();
    return () => {};
  },
}));
