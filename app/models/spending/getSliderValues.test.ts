/*
 * Tests the slider with each of its nine starting ticks, so that the result does not depend on a
 * random position. For every tick, the slider must contain the rounded amount and start at a
 * multiple of two steps.
 */
import { getSliderValues } from './getSliderValues';

test.each([
  [300, 1000, 0],
  [10_000, 1000, 10_000],
  [12_500, 5000, 15_000],
  [100_000, 5000, 100_000],
  [100_001, 50_000, 100_000],
  [1_000_000, 50_000, 1_000_000],
  [1_260_000.5, 500_000, 1_500_000],
])(
  'a slider on which the user guesses the amount %d has steps of %d and always contains %d',
  (valueToGuess, step, target) => {
    for (let randomStartingTick = 0; randomStartingTick < 9; randomStartingTick += 1) {
      const { values, isValueCloseEnough } = getSliderValues({ valueToGuess, randomStartingTick });
      expect(values).toContain(target);
      expect(values[0]! % (2 * step)).toBe(0);
      expect(values[8]! - values[0]!).toBe(8 * step);
      // A neighbor can lie outside the slider, such as -1000 for the target 0, so only those among
      // the values are expected.
      const near = [target - step, target, target + step];
      expect(values.filter(isValueCloseEnough)).toEqual(
        values.filter((value) => near.includes(value)),
      );
    }
  },
);
