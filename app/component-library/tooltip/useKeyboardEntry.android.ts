import type { HostInstance } from 'react-native';

/** Android moves the focus into what opens above the screen, and its back button leads out. */
export const useKeyboardEntry = (
  _isOpen: boolean,
  _close: () => void,
): ((view: HostInstance | null) => void) | undefined => undefined;
