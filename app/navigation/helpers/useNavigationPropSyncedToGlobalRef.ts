import { useEffect } from 'react';
import { navigationRefs, type NavigationRefName, type NavigationRefValue } from './navigationRefs';

/** Lets code outside the component reach the navigator that hosts it. */
export function useNavigationPropSyncedToGlobalRef<Name extends NavigationRefName>(
  name: Name,
  navigation: NavigationRefValue<Name>,
): void {
  useEffect(() => {
    navigationRefs[name].current = navigation;
  }, [name, navigation]);
}
