import type { TextInputInstance } from 'react-native';

export function moveCaret(field: TextInputInstance, place: number): void {
  const input = field as unknown as HTMLInputElement;
  // In some browsers, `setSelectionRange` would also focus the field.
  if (document.activeElement === input) input.setSelectionRange(place, place);
}
