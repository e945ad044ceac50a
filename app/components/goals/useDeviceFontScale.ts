/*
 * Reads the font scale reactively: a change renders the component again.
 */
import { useWindowDimensions } from 'react-native';

export const useDeviceFontScale = (): number => useWindowDimensions().fontScale;
