import type { HostInstance } from 'react-native';

/**
 * Does nothing, because Android moves the keyboard focus by position on the screen. Users can
 * therefore reach a toast without help.
 */
export const useTabStop = (
  _isVisible: boolean,
): ((view: HostInstance | null) => void) | undefined => undefined;
