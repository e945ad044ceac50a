import { useEffect } from 'react';
import { navigationRefs, type NavigationRefName, type NavigationRefValue } from './navigationRefs';

/**
 * Stores the navigation object in `navigationRefs`, so that code outside the component can use it.
 */
export function useNavigationPropSyncedToGlobalRef<Name extends NavigationRefName>(
  name: Name,
  navigation: NavigationRefValue<Name>,
): void {
  useEffect(() => {
    navigationRefs[name].current = navigation;
  }, [name, navigation]);
}
