import type { HostInstance } from 'react-native';

/** Does nothing on Android, because a drag inside a sheet does not move the sheet there. */
export const useTouchIsolation = (): ((view: HostInstance | null) => void) | undefined => undefined;
