import { createStore } from '../createStore';

/**
 * If `legacyCvReonboarding` is true, the user comes from the previous product and is asked to link
 * their banks again.
 */
export const useLegacyCvReonboardingStore = createStore(
  { id: 'legacyCvReonboarding', persistToDeviceStorage: false },
  () => ({ legacyCvReonboarding: false }),
);

export const setLegacyCvReonboarding = (legacyCvReonboarding: boolean): void =>
  useLegacyCvReonboardingStore.setState({ legacyCvReonboarding });
