import type { TextInputInstance } from 'react-native';

/** The fields that tests render have no `setSelection`. */
export const moveCaret = (field: Partial<TextInputInstance>, place: number): void =>
  field.setSelection?.(place, place);
