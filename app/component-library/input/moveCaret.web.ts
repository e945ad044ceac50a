import type { TextInputInstance } from 'react-native';

export function moveCaret(field: TextInputInstance, place: number): void {
  const input = field as unknown as HTMLInputElement;
  // Some browsers would take the focus along.
  if (document.activeElement === input) input.setSelectionRange(place, place);
}
