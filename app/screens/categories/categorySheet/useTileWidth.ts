import { useWindowDimensions } from 'react-native';

/**
 * Returns the width in px with which three tiles fit in a row. The margins and gaps take up 48 px,
 * and 3 px per tile are spare.
 */
export const useTileWidth = (): number => (useWindowDimensions().width - 48) / 3 - 3;
