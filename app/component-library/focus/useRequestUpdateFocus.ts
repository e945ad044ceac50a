/*
 * Gives components a callback that calls `requestUpdateFocus` with the options passed to the hook.
 */
import { useCallback } from 'react';
import { type FocusOptions, requestUpdateFocus } from './requestUpdateFocus';

export function useRequestUpdateFocus({
  viewRef,
  viewRefName,
  delayMS,
  afterInteractions,
  afterAnimationFrame,
}: FocusOptions = {}): () => void {
  // Lists each option by itself, because callers may pass a new object on every render. The
  // callback stays the same while the values do.
  return useCallback(
    () =>
      requestUpdateFocus({ viewRef, viewRefName, delayMS, afterInteractions, afterAnimationFrame }),
    [viewRef, viewRefName, delayMS, afterInteractions, afterAnimationFrame],
  );
}
