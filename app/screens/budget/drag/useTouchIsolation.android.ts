import type { HostInstance } from 'react-native';

/** Does nothing on Android, because the view's own drag starts before that of the sheet. */
export const useTouchIsolation = (): ((view: HostInstance | null) => void) | undefined => undefined;
