import { createStore } from '../createStore';

/** In demo mode, the app shows other names and amounts instead of the user's real ones. */
export const useScrambledDemoModeStore = createStore(
  { id: 'scrambledDemoMode', persistToDeviceStorage: false },
  () => ({ isScrambled: false }),
);

export const useIsScrambled = (): boolean =>
  useScrambledDemoModeStore((state) => state.isScrambled);

export const setIsScrambled = (isScrambled: boolean): void =>
  useScrambledDemoModeStore.setState({ isScrambled });
