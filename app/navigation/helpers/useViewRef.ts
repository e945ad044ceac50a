import { useCallback, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { navigationRefs } from './navigationRefs';

/**
 * Returns a ref callback that keeps the newest mounted view in `navigationRefs`. An unmounted view
 * is removed, because it would keep its whole screen in memory.
 */
export function useViewRef(name: 'settingsDrawerView' | 'settingsDrawerButton') {
  const own = useRef<HostInstance | null>(null);
  return useCallback(
    (view: HostInstance | null): void => {
      const held = navigationRefs[name];
      if (view) held.current = view;
      else if (held.current === own.current) held.current = null;
      own.current = view;
    },
    [name],
  );
}
