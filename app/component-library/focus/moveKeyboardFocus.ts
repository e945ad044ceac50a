import type { HostInstance } from 'react-native';

export interface ViewRef {
  readonly current: HostInstance | null;
}

/**
 * Does nothing on purpose. Android moves the focus itself. In a browser, focusing each screen that
 * opens would interrupt a user who is typing in a field.
 */
export const moveKeyboardFocus = (_view: ViewRef): void => {};
