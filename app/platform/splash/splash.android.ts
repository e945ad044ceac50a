/*
 * Passes calls on to the native splash screen.
 */
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './types';

export const splash: Splash = {
  preventAutoHide: async () => {
    // Drops the package's result, because `Splash` promises no value.
    await preventAutoHideAsync();
  },
  hide: hideAsync,
};
