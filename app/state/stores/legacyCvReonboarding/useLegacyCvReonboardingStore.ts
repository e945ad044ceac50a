import { createStore } from '../createStore';

/** Whether a user of the former product still has to come over to this one. */
export const useLegacyCvReonboardingStore = createStore(
  { id: 'legacyCvReonboarding', persistToDeviceStorage: false },
  () => ({ legacyCvReonboarding: false }),
);

export const setLegacyCvReonboarding = (legacyCvReonboarding: boolean): void =>
  useLegacyCvReonboardingStore.setState({ legacyCvReonboarding });
