import type { HostInstance } from 'react-native';

/** Does nothing on Android. Only in the browser does a drag inside a sheet also move the sheet. */
export const useTouchIsolation = (): ((view: HostInstance | null) => void) | undefined => undefined;
