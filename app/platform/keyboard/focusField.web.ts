/*
 * Focuses the field, with no special case for one already focused.
 */
import type { TextInputInstance } from 'react-native';

export const focusField = (field: TextInputInstance): void => field.focus();
