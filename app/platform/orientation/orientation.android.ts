/*
 * Locks the screen upright or releases it by passing both calls to `expo-screen-orientation`.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import type { Orientation } from './types';

export const orientation: Orientation = {
  lockPortrait: () => lockAsync(OrientationLock.PORTRAIT_UP),
  unlock: unlockAsync,
};
