/*
 * Supplies header options that navigators spread into their own: an empty base and a back button
 * for single screens.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BackButton_Deprecated, useTheme } from '~/component-library';
import { useHeaderStyles } from '../useHeaderStyles';

/** A header without title or controls. */
export function useBareHeader(): NativeStackNavigationOptions {
  const { headerPrimary, headerTitleDefault } = useHeaderStyles();
  const { color } = useTheme();
  return {
    headerTitle: '',
    headerTitleAlign: 'center',
    headerTitleStyle: headerTitleDefault,
    headerStyle: headerPrimary,
    contentStyle: { backgroundColor: color('qz-color-surface-default') },
    headerBackVisible: false,
    // Navigators replace these empty controls by setting their own after the spread.
    headerLeft: () => null,
    headerRight: () => null,
  };
}

/**
 * Works as a screen's `options` function, so React Navigation passes in the `navigation` of that
 * screen.
 */
export const withBackButton = ({ navigation }: { navigation: { goBack: () => void } }) => ({
  headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
});
