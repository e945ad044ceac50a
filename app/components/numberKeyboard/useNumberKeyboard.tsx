import { useCallback, useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useReducedMotion } from '~/component-library';
import { AmountDisplay } from './AmountDisplay';
import { Keyboard } from './Keyboard';

interface Options {
  /**
   * Digits with at most one decimal point. The caller stores this value and updates it in
   * `onChange`.
   */
  value: string;
  onChange: (value: string) => void;
  allowZero?: boolean | undefined;
  allowDecimal?: boolean | undefined;
}

/**
 * Returns an amount display, and a number keyboard that replaces the device's keyboard. The caller
 * renders both.
 */
export function useNumberKeyboard({
  value,
  onChange,
  allowZero = false,
  allowDecimal = true,
}: Options) {
  const [error, setHasError] = useState<unknown>(false);
  const isStill = useReducedMotion();
  const shake = useSharedValue(0);

  const shakeDisplay = useCallback(() => {
    if (isStill) return;
    shake.set(0);
    shake.set(withTiming(1, { duration: 250, easing: Easing.linear }));
  }, [isStill, shake]);

  useEffect(() => {
    if (error) shakeDisplay();
  }, [error, shakeDisplay]);

  const hasError = Boolean(error);
  return {
    display: <AmountDisplay {...{ value, allowZero, hasError, shake }} />,
    keyboard: (
      <Keyboard {...{ value, onChange, allowZero, allowDecimal }} shakeNumbers={shakeDisplay} />
    ),
    shakeDisplay,
    hasError,
    setHasError,
  };
}
