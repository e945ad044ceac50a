import { useWindowDimensions } from 'react-native';
import { getTextScale } from '../text/getTextScale';

/** From here on fields need the whole width for their texts. */
const LARGE = 1.5;

/** The size of texts as a factor, and whether fields have to make room for it. */
export function useTextScale(): { textScale: number; isLarge: boolean } {
  // A new text size comes with new dimensions.
  useWindowDimensions();
  const textScale = getTextScale();
  return { textScale, isLarge: textScale >= LARGE };
}
