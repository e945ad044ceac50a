import { useNavigation } from '@react-navigation/native';
import type { AppNavigation } from './navigationRefs';

/** The navigation of the screen around the caller, checked against the routes' parameters. */
export const useAppNavigation = () => useNavigation() as unknown as AppNavigation;
