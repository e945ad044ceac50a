import { useCallback } from 'react';
import { type FocusOptions, requestUpdateFocus } from './requestUpdateFocus';

/** A callback that asks for the focus, for handlers that keep their identity. */
export function useRequestUpdateFocus({
  viewRef,
  viewRefName,
  delayMS,
  afterInteractions,
  afterAnimationFrame,
}: FocusOptions = {}): () => void {
  return useCallback(
    () =>
      requestUpdateFocus({ viewRef, viewRefName, delayMS, afterInteractions, afterAnimationFrame }),
    [viewRef, viewRefName, delayMS, afterInteractions, afterAnimationFrame],
  );
}
