import { createStore } from '../createStore';

/** Demo mode shows scrambled data in place of the user's own. */
export const useScrambledDemoModeStore = createStore(
  { id: 'scrambledDemoMode', persistToDeviceStorage: false },
  () => ({ isScrambled: false }),
);

export const useIsScrambled = (): boolean =>
  useScrambledDemoModeStore((state) => state.isScrambled);

export const setIsScrambled = (isScrambled: boolean): void =>
  useScrambledDemoModeStore.setState({ isScrambled });
