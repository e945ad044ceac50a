import type { HostInstance } from 'react-native';

/**
 * Does nothing on Android. There, the focus moves by position on the screen, so keyboard users
 * reach a toast anyway.
 */
export const useTabStop = (
  _isVisible: boolean,
): ((view: HostInstance | null) => void) | undefined => undefined;
