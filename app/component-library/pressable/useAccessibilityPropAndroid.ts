import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = ((event: LayoutChangeEvent) => void) | undefined;

/**
 * Makes a disabled pressable inaccessible, but only after its first layout. If it were inaccessible
 * from the start, Android would not find it even after it is enabled.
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
