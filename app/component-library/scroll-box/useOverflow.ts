import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** For a scrolling box: whether it holds more than it shows. The box is given the rest of the answer. */
export function useOverflow() {
  const [frameHeight, setFrameHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return {
    // Heights come in fractions of a pixel, and not in the same ones.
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
