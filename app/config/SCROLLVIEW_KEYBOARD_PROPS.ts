import { Platform } from 'react-native';

/**
 * For lists under a search field. A press works while the keyboard is open, and scrolling closes the
 * keyboard. Browsers also report a scroll when a list gets shorter, which must not end typing.
 */
export const SCROLLVIEW_KEYBOARD_PROPS = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'android' ? 'on-drag' : 'none',
} as const;
