import { useWindowDimensions } from 'react-native';

/**
 * Returns the width in px with which three tiles fit in a row. Subtracts 48 px for margins and
 * gaps. The other 3 px are spare, so that rounding cannot break the row.
 */
export const useTileWidth = (): number => (useWindowDimensions().width - 48) / 3 - 3;
