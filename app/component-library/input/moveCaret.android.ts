import type { TextInputInstance } from 'react-native';

/** Calls `setSelection` only if it exists, because the fields that tests render do not have it. */
export const moveCaret = (field: Partial<TextInputInstance>, place: number): void =>
  field.setSelection?.(place, place);
