import { PixelRatio } from 'react-native';
import { fontScale } from './fontScale';
import { getMaxFontSizeMultiplier } from './maxFontSizeMultiplier';

/**
 * Returns the factor by which texts are enlarged. This is the user's text size, up to the limit.
 */
export const getTextScale = (limit = getMaxFontSizeMultiplier()): number =>
  Math.min(fontScale * PixelRatio.getFontScale(), limit || Infinity);
