import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useTheme } from '~/component-library';
import { useBareHeader } from '../useBareHeader';

/**
 * Returns the header for the pages of partner companies, and the background that the user sees
 * while such a page loads.
 */
export const usePartnerHeader = (): NativeStackNavigationOptions => ({
  ...useBareHeader(),
  headerTitleAlign: 'center',
  contentStyle: { backgroundColor: useTheme().color('qz-color-surface-default') },
  headerRight: () => null,
});
