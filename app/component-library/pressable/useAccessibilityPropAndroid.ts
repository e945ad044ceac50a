import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = ((event: LayoutChangeEvent) => void) | undefined;

/**
 * Sets `accessible` to false for a disabled pressable, but only after its first layout. If it were
 * false from the start, TalkBack would not find the pressable even after it is enabled.
 */
export function useAccessibilityPropAndroid(isDisabled: boolean, onLayout: OnLayout) {
  const [isSettled, setIsSettled] = useState(!isDisabled);
  const settle = useCallback(
    (event: LayoutChangeEvent) => {
      setIsSettled(true);
      onLayout?.(event);
    },
    [onLayout],
  );
  return {
    accessible: !isSettled || !isDisabled,
    onLayout: isSettled ? onLayout : settle,
  };
}
