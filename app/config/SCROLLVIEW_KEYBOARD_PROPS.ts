import { Platform } from 'react-native';

/**
 * Props of lists under a search field. Rows can be pressed while the keyboard is open, and on
 * Android, scrolling closes it. Browsers also report a scroll when a search shortens the list,
 * which would end the typing.
 */
export const SCROLLVIEW_KEYBOARD_PROPS = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'android' ? 'on-drag' : 'none',
} as const;
