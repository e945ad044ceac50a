/*
 * Builds the light theme once, when the module loads, so that everything that uses it shares one
 * object.
 */
import { colorsLight } from '../tokens/colorsLight';
import { colorsOpacityLight } from '../tokens/colorsOpacityLight';
import { colorsStatusBarLight } from '../tokens/colorsStatusBarLight';
import { dimensionsDefault } from '../tokens/dimensionsDefault';
import { motionDuration } from '../tokens/motionDuration';
import { motionEasing } from '../tokens/motionEasing';
import { themePalette } from '../tokens/themePalette';
import { createTheme } from './createTheme';

/**
 * In `colors`, an entry of `colorsLight` replaces a palette entry of the same name.
 */
export const lightModeTheme = createTheme(
  { colorScheme: 'light' },
  {
    dimensions: dimensionsDefault,
    motionDuration,
    motionEasing,
    colors: { ...themePalette, ...colorsLight },
    utilities: { ...colorsOpacityLight, ...colorsStatusBarLight },
  },
);
