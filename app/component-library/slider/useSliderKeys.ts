/*
 * Translates key presses into `moveBy` for relative steps and `moveTo` for the ends of the range.
 * The handler reads the options through a ref, so it stays the same function between renders.
 */
import { type KeyboardEvent, useCallback } from 'react';
import { useLatest } from '~/utilities/react/useLatest';
import type { SteppedRange } from './steps';

interface Options {
  isDisabled?: boolean;
  range: SteppedRange;
  moveBy: (steps: number) => void;
  moveTo: (value: number) => void;
}

const STEPS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
};

/** Returns the properties that let the user move a slider with the keyboard. */
export function useSliderKeys(options: Options): object {
  const latest = useLatest(options);
  const onKeyDown = useCallback(
    (event: KeyboardEvent) => {
      const { range, moveBy, moveTo } = latest.current;
      const steps = STEPS[event.key];
      if (steps !== undefined) moveBy(steps);
      else if (event.key === 'Home') moveTo(range.minimum);
      else if (event.key === 'End') moveTo(range.maximum);
      else return;
      // Reached only for keys that moved the slider, which must not scroll the page too. Other
      // keys, such as Tab, keep their normal effect.
      event.preventDefault();
    },
    [latest],
  );
  // A disabled slider gets no handler and no tab stop from here.
  return options.isDisabled ? {} : { tabIndex: 0, onKeyDown };
}
