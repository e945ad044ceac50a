import { Keyboard, Platform } from 'react-native';

/**
 * Takes the focus away from a text field before a modal covers it. Otherwise, the user could still
 * type into the field, even with a physical keyboard. Browsers do this themselves, and return the
 * focus when the modal closes.
 */
export function dismissKeyboard(): void {
  if (Platform.OS === 'android') Keyboard.dismiss();
}
