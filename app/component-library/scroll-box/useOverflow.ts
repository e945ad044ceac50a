import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Measures whether a scrolling box has more content than fits. Pass all returned properties except
 * `isOverflowing` to the box.
 */
export function useOverflow() {
  const [frameHeight, setFrameHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return {
    // A difference of less than 1 px is only a rounding error.
    isOverflowing: frameHeight > 0 && contentHeight - frameHeight >= 1,
    onLayout: useCallback(
      ({ nativeEvent }: LayoutChangeEvent) => setFrameHeight(nativeEvent.layout.height),
      [],
    ),
    onContentSizeChange: useCallback(
      (_width: number, height: number) => setContentHeight(height),
      [],
    ),
  };
}
