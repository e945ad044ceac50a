/*
 * Derives the token names from the keys of the token tables, so a token added to a table is
 * accepted at once. The imports are types only and load nothing at run time.
 */
import type { colorsOpacityLight } from './colorsOpacityLight';
import type { colorsStatusBarLight } from './colorsStatusBarLight';
import type { dimensionsDefault } from './dimensionsDefault';
import type { motionDuration } from './motionDuration';
import type { motionEasing } from './motionEasing';

/**
 * A plain number is also accepted, for values without a token.
 */
export type OpacityName = keyof typeof colorsOpacityLight | number;
export type RadiusName = keyof typeof dimensionsDefault | number;
export type StatusBarToken = keyof typeof colorsStatusBarLight;
export type DurationToken = keyof typeof motionDuration;
export type EasingToken = keyof typeof motionEasing;
