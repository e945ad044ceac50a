/*
 * Remembers only the user's id. Attributes and events go nowhere, and listeners are accepted but
 * never called. `getUserId` rejects until `changeUser` has run, and again after `forgetUser`, with
 * the same message as the implementation in `messaging.ts`.
 */
import { createFake } from '../testing/createFake';
import type { Messaging } from './types';

export const messaging = createFake<Messaging>(() => {
  let userId: string | null = null;
  return {
    async getUserId() {
      if (userId === null) throw new Error('User ID not found.');
      return userId;
    },
    changeUser(newUserId) {
      userId = newUserId;
    },
    forgetUser() {
      userId = null;
    },
    setSdkAuthenticationSignature() {},
    setEmail() {},
    setFirstName() {},
    setLastName() {},
    setCustomUserAttribute() {},
    logCustomEvent() {},
    requestImmediateDataFlush() {},
    getInitialUrl: async () => null,
    subscribeToContentCards: () => () => {},
    requestContentCardsRefresh() {},
    logContentCardImpression() {},
    logContentCardClicked() {},
    logContentCardDismissed() {},
    subscribeToAuthenticationErrors: () => () => {},
  };
});
