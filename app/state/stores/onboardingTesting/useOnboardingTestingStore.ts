/*
 * Holds the teaser screen case chosen for testing the onboarding, with null for none. It is kept
 * in memory only, so a restart clears it, and so does a logout, because `resetOnLogout` defaults
 * to true.
 */
import { createStore } from '../createStore';

export type TeaserScreenTestCase =
  | 'zero-subscriptions-groups'
  | 'active-cancelable-subs-negotiable-bills'
  | 'fallback-no-cancellable-has-negotiable-bills'
  | 'fallback-no-cancellable-negotiable-has-any-bills';

export const useOnboardingTestingStore = createStore<{
  teaserScreenTestCase: TeaserScreenTestCase | null;
}>({ id: 'onboardingTesting', persistToDeviceStorage: false }, () => ({
  teaserScreenTestCase: null,
}));

export const setTeaserScreenTestCase = (teaserScreenTestCase: TeaserScreenTestCase | null): void =>
  useOnboardingTestingStore.setState({ teaserScreenTestCase });
