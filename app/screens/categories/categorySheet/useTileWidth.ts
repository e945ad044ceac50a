import { useWindowDimensions } from 'react-native';

/**
 * In px. A row contains three tiles. Its margins and gaps take 48 px, and 3 px per tile stay free.
 */
export const useTileWidth = (): number => (useWindowDimensions().width - 48) / 3 - 3;
