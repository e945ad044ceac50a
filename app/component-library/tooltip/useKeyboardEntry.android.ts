import type { HostInstance } from 'react-native';

/**
 * Does nothing, because Android moves the focus into a tooltip by itself, and its Back button
 * closes the tooltip.
 */
export const useKeyboardEntry = (
  _isOpen: boolean,
  _close: () => void,
): ((view: HostInstance | null) => void) | undefined => undefined;
