import { Platform } from 'react-native';

/**
 * Props of lists under a search field. Rows can be pressed while the keyboard is open. In browsers,
 * scrolling does not close the keyboard, because a search that shortens the list also counts as
 * scrolling.
 */
export const SCROLLVIEW_KEYBOARD_PROPS = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'android' ? 'on-drag' : 'none',
} as const;
