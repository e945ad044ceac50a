/*
 * Holds shared style constants; the large shadow is computed once, on load.
 */
import { baseUnit } from './baseUnits';
import { shadowToStyle } from './shadows';

export const commonStyles = {
  baseUnit,
  /** In milliseconds. */
  defaultAnimationDuration: 300,
  largeShadow: shadowToStyle('large'),
};
