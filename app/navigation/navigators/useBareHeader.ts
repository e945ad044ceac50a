import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useHeaderStyles } from './useHeaderStyles';

/** Returns an empty header for a flow, which adds its own title and buttons. */
export function useBareHeader() {
  const { headerPrimary, headerTitleDefault } = useHeaderStyles();
  return {
    headerTitle: '',
    headerStyle: headerPrimary,
    headerTitleStyle: headerTitleDefault,
    headerBackVisible: false,
    // Removes the back arrow in browsers, which ignore `headerBackVisible`.
    headerLeft: () => null,
  } satisfies NativeStackNavigationOptions;
}
