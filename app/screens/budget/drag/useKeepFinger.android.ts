import type { HostInstance } from 'react-native';

/**
 * Does nothing on Android. The browser needs it, because there a sheet moves with each finger that
 * drags down inside it.
 */
export const useKeepFinger = (): ((view: HostInstance | null) => void) | undefined => undefined;
