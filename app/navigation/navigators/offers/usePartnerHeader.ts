import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useTheme } from '~/component-library';
import { useBareHeader } from '../useBareHeader';

/**
 * Returns the options for partners' pages. These are white, so the background is white while they
 * load.
 */
export const usePartnerHeader = (): NativeStackNavigationOptions => ({
  ...useBareHeader(),
  headerTitleAlign: 'center',
  contentStyle: { backgroundColor: useTheme().color('qz-color-surface-default') },
  headerRight: () => null,
});
