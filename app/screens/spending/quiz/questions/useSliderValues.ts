import { useState } from 'react';
import { getSliderValues, TICK_COUNT } from '~/models/spending/getSliderValues';

/**
 * Returns the ticks of a slider that includes the amount. The amount's position among them is
 * random, but does not change later.
 */
export function useSliderValues({ valueToGuess }: { valueToGuess: number }) {
  const [randomStartingTick] = useState(() => Math.floor(Math.random() * TICK_COUNT));
  return getSliderValues({ valueToGuess, randomStartingTick });
}
