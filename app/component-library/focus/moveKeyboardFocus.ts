import type { HostInstance } from 'react-native';

export interface ViewRef {
  readonly current: HostInstance | null;
}

/**
 * Does nothing on purpose. Android moves the focus itself. In a browser, a screen that opens would
 * take the focus from the field in which the user is typing.
 */
export const moveKeyboardFocus = (_view: ViewRef): void => {};
