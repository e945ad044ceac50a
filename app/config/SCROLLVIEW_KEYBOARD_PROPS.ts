import { Platform } from 'react-native';

/**
 * Props of lists under a search field. On Android, scrolling the list closes the keyboard. In
 * browsers, it does not, because the list also scrolls when a search shortens it.
 */
export const SCROLLVIEW_KEYBOARD_PROPS = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'android' ? 'on-drag' : 'none',
} as const;
