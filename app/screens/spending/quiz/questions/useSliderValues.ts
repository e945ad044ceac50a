import { useState } from 'react';
import { getSliderValues, TICK_COUNT } from '~/models/spending/getSliderValues';

/**
 * Returns the values of a slider, and a function that checks the user's guess. The right value is
 * at a random position, which stays the same between renders.
 */
export function useSliderValues({ valueToGuess }: { valueToGuess: number }) {
  const [randomStartingTick] = useState(() => Math.floor(Math.random() * TICK_COUNT));
  return getSliderValues({ valueToGuess, randomStartingTick });
}
