/*
 * Builds the dark theme once, when the module loads, so that everything that uses it shares one
 * object.
 */
import { colorsDark } from '../tokens/colorsDark';
import { colorsOpacityDark } from '../tokens/colorsOpacityDark';
import { colorsStatusBarDark } from '../tokens/colorsStatusBarDark';
import { dimensionsDefault } from '../tokens/dimensionsDefault';
import { motionDuration } from '../tokens/motionDuration';
import { motionEasing } from '../tokens/motionEasing';
import { themePalette } from '../tokens/themePalette';
import { createTheme } from './createTheme';

/**
 * In `colors`, an entry of `colorsDark` replaces a palette entry of the same name.
 */
export const darkModeTheme = createTheme(
  { colorScheme: 'dark' },
  {
    dimensions: dimensionsDefault,
    motionDuration,
    motionEasing,
    colors: { ...themePalette, ...colorsDark },
    utilities: { ...colorsOpacityDark, ...colorsStatusBarDark },
  },
);
