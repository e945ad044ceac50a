/*
 * Pairs a ref for a text field with a stable function that focuses it, if mounted.
 */
import { useCallback, useRef, type RefObject } from 'react';
import type { TextFieldHandle } from '~/component-library';

export function useFieldFocus(): [RefObject<TextFieldHandle | null>, () => void] {
  const field = useRef<TextFieldHandle>(null);
  const focus = useCallback(() => field.current?.focus(), []);
  return [field, focus];
}
