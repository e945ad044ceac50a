import { useWindowDimensions } from 'react-native';
import { fontScale } from '../text/fontScale';

/** From here on fields need the whole width for their texts. */
const LARGE = 1.5;

/** The user's text size as a factor, and whether fields have to make room for it. */
export function useTextScale(): { textScale: number; isLarge: boolean } {
  const textScale = fontScale * useWindowDimensions().fontScale;
  return { textScale, isLarge: textScale >= LARGE };
}
