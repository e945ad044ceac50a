import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type OnLayout = ((event: LayoutChangeEvent) => void) | undefined;

/**
 * Whether a pressable is an accessibility element: a disabled one is not, except before its first
 * layout, because Android never finds a view again that was hidden when it was created.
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
