import { useState } from 'react';
import { getSliderValues, TICK_COUNT } from '~/models/spending/getSliderValues';

/** The ticks around an amount. Where among them it lies is drawn once. */
export function useSliderValues({ valueToGuess }: { valueToGuess: number }) {
  const [randomStartingTick] = useState(() => Math.floor(Math.random() * TICK_COUNT));
  return getSliderValues({ valueToGuess, randomStartingTick });
}
