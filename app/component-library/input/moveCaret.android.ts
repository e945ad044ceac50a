import type { TextInputInstance } from 'react-native';

/** Only real fields have a caret: the ones that tests render don't. */
export const moveCaret = (field: Partial<TextInputInstance>, place: number): void =>
  field.setSelection?.(place, place);
