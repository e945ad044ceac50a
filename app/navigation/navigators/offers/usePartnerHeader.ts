import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useTheme } from '~/component-library';
import { useBareHeader } from '../useBareHeader';

/** Partners' pages are white, also while they load. */
export const usePartnerHeader = (): NativeStackNavigationOptions => ({
  ...useBareHeader(),
  headerTitleAlign: 'center',
  contentStyle: { backgroundColor: useTheme().color('qz-color-surface-default') },
  headerRight: () => null,
});
