/*
 * Gives the dark scheme its opacities, with exactly the keys of the light table; the two state
 * tokens keep their light values.
 */
import type { colorsOpacityLight } from './colorsOpacityLight';

export const colorsOpacityDark: Readonly<Record<keyof typeof colorsOpacityLight, number>> = {
  'qz-utility-opacity-categoryIconContained-opacity': 0.35,
  'qz-utility-opacity-state-disabled': 0.38,
  'qz-utility-opacity-state-pressed': 0.38,
  'qz-utility-opacity-transactionDetail-opacity': 0.4,
};
