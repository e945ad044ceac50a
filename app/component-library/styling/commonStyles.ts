import { baseUnit } from './baseUnits';
import { shadowToStyle } from './shadows';

/** Values that the older components share. */
export const commonStyles = {
  baseUnit,
  /** In milliseconds. */
  defaultAnimationDuration: 300,
  largeShadow: shadowToStyle('large'),
};
