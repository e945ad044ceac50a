import { useWindowDimensions } from 'react-native';

/** Three tiles fill a row with their gaps and the margins beside them. */
export const useTileWidth = (): number => (useWindowDimensions().width - 48) / 3 - 3;
