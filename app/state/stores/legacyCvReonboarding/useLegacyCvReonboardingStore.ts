import { createStore } from '../createStore';

/** Whether a user of the previous product still has to move to this app. */
export const useLegacyCvReonboardingStore = createStore(
  { id: 'legacyCvReonboarding', persistToDeviceStorage: false },
  () => ({ legacyCvReonboarding: false }),
);

export const setLegacyCvReonboarding = (legacyCvReonboarding: boolean): void =>
  useLegacyCvReonboardingStore.setState({ legacyCvReonboarding });
