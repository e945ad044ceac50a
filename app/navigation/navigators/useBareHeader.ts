import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useHeaderStyles } from './useHeaderStyles';

/** A flow's header: what stands in it, and the way back, is added by the flow. */
export function useBareHeader() {
  const { headerPrimary, headerTitleDefault } = useHeaderStyles();
  return {
    headerTitle: '',
    headerStyle: headerPrimary,
    headerTitleStyle: headerTitleDefault,
    headerBackVisible: false,
    // The browser draws its arrow back all the same.
    headerLeft: () => null,
  } satisfies NativeStackNavigationOptions;
}
