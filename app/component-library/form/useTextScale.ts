import { useWindowDimensions } from 'react-native';
import { getTextScale } from '../text/getTextScale';

/** From this text size on, each field takes the whole width. */
const LARGE = 1.5;

/**
 * Returns the user's text size as a factor, and whether it is so large that fields must adapt their
 * layout.
 */
export function useTextScale(): { textScale: number; isLarge: boolean } {
  // Renders the component again when the user changes the text size, because the window dimensions
  // include `fontScale`.
  useWindowDimensions();
  const textScale = getTextScale();
  return { textScale, isLarge: textScale >= LARGE };
}
