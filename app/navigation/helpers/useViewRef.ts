import { useCallback, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { navigationRefs } from './navigationRefs';

/**
 * Holds the view in the table while it is mounted. Several screens bring such a view, and the newest
 * counts. One that has gone would keep its whole screen in memory, with all that this showed.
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
