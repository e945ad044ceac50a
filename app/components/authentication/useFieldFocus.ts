import { useCallback, useRef, type RefObject } from 'react';
import type { TextFieldHandle } from '~/component-library';

/** Returns a ref for a text field, and a function that focuses the field. */
export function useFieldFocus(): [RefObject<TextFieldHandle | null>, () => void] {
  const field = useRef<TextFieldHandle>(null);
  const focus = useCallback(() => field.current?.focus(), []);
  return [field, focus];
}
