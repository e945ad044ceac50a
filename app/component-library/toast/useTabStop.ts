import type { HostInstance } from 'react-native';

/**
 * Does nothing, because Android moves the keyboard focus by position on the screen, and so finds
 * toasts.
 */
export const useTabStop = (
  _isVisible: boolean,
): ((view: HostInstance | null) => void) | undefined => undefined;
