import { useNavigation } from '@react-navigation/native';
import type { AppNavigation } from './navigationRefs';

/**
 * Returns the navigation object of the surrounding screen, with types that check each route's
 * parameters.
 */
export const useAppNavigation = () => useNavigation() as unknown as AppNavigation;
