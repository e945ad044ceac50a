import type { HostInstance } from 'react-native';

export interface ViewRef {
  readonly current: HostInstance | null;
}

/**
 * Does nothing on purpose. Android moves the focus by itself, and in the browser every screen
 * that opens would take it from the field in which the user has begun to write.
 */
export const moveKeyboardFocus = (_view: ViewRef): void => {};
