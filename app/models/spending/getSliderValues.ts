export const TICK_COUNT = 9;

/** The slider’s step for values above an amount. Both are in cents. */
const STEPS: [above: number, step: number][] = [
  [1_000_000, 500_000],
  [100_000, 50_000],
  [10_000, 5000],
];

const calculateStepSize = (amount: number): number =>
  STEPS.find(([above]) => amount > above)?.[1] ?? 1000;

/**
 * Returns the slider’s first value, a multiple of `2 * step`. The slider labels every second value,
 * so all its labels are round numbers.
 */
function calculateSliderStart(target: number, step: number, startingTick: number): number {
  const start = Math.max(0, target - startingTick * step);
  if (start % (2 * step) === 0) return start;
  return target > start + Math.floor(TICK_COUNT / 2) * step ? start + step : start - step;
}

/**
 * Returns the values of a slider on which the user guesses an amount. The closest value and its two
 * neighbors count as correct.
 */
export function getSliderValues(guess: { valueToGuess: number; randomStartingTick: number }) {
  const step = calculateStepSize(guess.valueToGuess);
  const target = Math.round(guess.valueToGuess / step) * step;
  const start = calculateSliderStart(target, step, guess.randomStartingTick);
  return {
    values: Array.from({ length: TICK_COUNT }, (_, index) => start + index * step),
    isValueCloseEnough: (value: number) => Math.abs(value - target) <= step,
  };
}
