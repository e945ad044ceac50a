import { PixelRatio } from 'react-native';
import { fontScale } from './fontScale';
import { getMaxFontSizeMultiplier } from './maxFontSizeMultiplier';

/** Returns the user's text size as a factor, such as 1.5, but at most `limit`. */
export const getTextScale = (limit = getMaxFontSizeMultiplier()): number =>
  Math.min(fontScale * PixelRatio.getFontScale(), limit || Infinity);
