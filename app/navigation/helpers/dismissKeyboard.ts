import { Keyboard } from 'react-native';

/**
 * Closes an open keyboard before a modal opens. Otherwise, the user could still type into the field
 * below the modal.
 */
export function dismissKeyboard(): void {
  if (Keyboard.isVisible()) Keyboard.dismiss();
}
