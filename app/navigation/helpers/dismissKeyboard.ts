import { Keyboard } from 'react-native';

/**
 * Closes the keyboard before a modal opens. Otherwise the Android keyboard would stay open and type into
 * the field below the modal. Browsers never report an open keyboard, so there the field keeps the focus.
 */
export function dismissKeyboard(): void {
  if (Keyboard.isVisible()) Keyboard.dismiss();
}
