import type { TextInputInstance } from 'react-native';

export function moveCaret(field: TextInputInstance, place: number): void {
  const input = field as unknown as HTMLInputElement;
  // Moves the caret only in a focused field, because `setSelectionRange` would focus the field in
  // some browsers.
  if (document.activeElement === input) input.setSelectionRange(place, place);
}
