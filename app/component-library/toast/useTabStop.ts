import type { HostInstance } from 'react-native';

/** Android finds what is drawn above the screen by its place. */
export const useTabStop = (
  _isVisible: boolean,
): ((view: HostInstance | null) => void) | undefined => undefined;
