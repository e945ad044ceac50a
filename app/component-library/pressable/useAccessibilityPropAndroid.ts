import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = ((event: LayoutChangeEvent) => void) | undefined;

/**
 * Makes a disabled pressable inaccessible, but only after its first layout. Android never finds a
 * view again that was inaccessible when it was created.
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
