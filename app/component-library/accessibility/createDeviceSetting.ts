import { useSyncExternalStore } from 'react';

interface Source {
  initial: boolean;
  /** Calls `report` with the current setting, and again after each change. */
  watch: (report: (value: boolean) => void) => void;
}

/**
 * Makes a device setting available to components as a hook. All components share one subscription
 * to the device, because a list may contain hundreds of components that use the setting.
 */
export function createDeviceSetting({ initial, watch }: Source) {
  const listeners = new Set<() => void>();
  let current = initial;
  let isWatched = false;

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    if (!isWatched) {
      isWatched = true;
      watch((value) => {
        if (value === current) return;
        current = value;
        for (const notify of listeners) notify();
      });
    }
    return () => listeners.delete(listener);
  };
  const get = () => current;

  return { use: () => useSyncExternalStore(subscribe, get, get) };
}
