import { PixelRatio } from 'react-native';
import { fontScale } from './fontScale';
import { getMaxFontSizeMultiplier } from './maxFontSizeMultiplier';

/** How far texts are really enlarged: the user's text size, as far as the app follows it. */
export const getTextScale = (limit = getMaxFontSizeMultiplier()): number =>
  Math.min(fontScale * PixelRatio.getFontScale(), limit || Infinity);
