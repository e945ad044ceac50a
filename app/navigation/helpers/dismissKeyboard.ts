import { Keyboard } from 'react-native';

/**
 * Call this before a modal opens. On Android the keyboard would stay, and type into the field that the
 * modal covers. Browsers never report a keyboard, and there `dismiss` would take the focus from that field.
 */
export function dismissKeyboard(): void {
  if (Keyboard.isVisible()) Keyboard.dismiss();
}
