import { Keyboard } from 'react-native';

/**
 * Closes the keyboard before a modal opens. Otherwise, Android's keyboard would still type into the
 * field below the modal. In browsers, the field keeps the focus, because they never report an open
 * keyboard.
 */
export function dismissKeyboard(): void {
  if (Keyboard.isVisible()) Keyboard.dismiss();
}
