import { useSyncExternalStore } from 'react';

interface Source {
  initial: boolean;
  /** Reports the setting now and whenever it changes. */
  watch: (report: (value: boolean) => void) => void;
}

/**
 * A device setting for components. The device is watched from the first use on, once for all of
 * them: a list may hold hundreds that follow the same setting.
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
