import { Platform } from 'react-native';

/**
 * Props of lists under a search field. Rows can be pressed while the keyboard is open. Scrolling
 * closes the keyboard only on Android, because browsers also report a scroll when a search shortens
 * the list.
 */
export const SCROLLVIEW_KEYBOARD_PROPS = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'android' ? 'on-drag' : 'none',
} as const;
