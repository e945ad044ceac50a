import { Keyboard, Platform } from 'react-native';

/**
 * Takes the focus away from a text field before a modal covers it. Otherwise, the user could still
 * type into the field, even with a physical keyboard. Does nothing in a browser, because
 * `useInertRef` takes the focus away there, and returns it when the modal closes.
 */
export function dismissKeyboard(): void {
  if (Platform.OS === 'android') Keyboard.dismiss();
}
