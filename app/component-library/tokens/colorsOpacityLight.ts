/**
 * Defines which opacity tokens exist: `OpacityName` and the dark table take their keys from here.
 */
export const colorsOpacityLight = {
  'qz-utility-opacity-categoryIconContained-opacity': 0.25,
  'qz-utility-opacity-state-disabled': 0.38,
  'qz-utility-opacity-state-pressed': 0.38,
  'qz-utility-opacity-transactionDetail-opacity': 0.2,
} as const;
