import type { HostInstance } from 'react-native';

/**
 * Does nothing, because keyboard users can already reach a toast. On Android, the focus moves by
 * position on the screen.
 */
export const useTabStop = (
  _isVisible: boolean,
): ((view: HostInstance | null) => void) | undefined => undefined;
