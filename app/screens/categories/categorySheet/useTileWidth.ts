import { useWindowDimensions } from 'react-native';

/** In px. Three tiles fill a row, together with their gaps and the margins. */
export const useTileWidth = (): number => (useWindowDimensions().width - 48) / 3 - 3;
