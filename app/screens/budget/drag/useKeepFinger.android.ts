import type { HostInstance } from 'react-native';

/** Only browsers need it: there a sheet follows every finger that moves down inside it. */
export const useKeepFinger = (): ((view: HostInstance | null) => void) | undefined => undefined;
