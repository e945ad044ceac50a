import { createFake } from '../testing/createFake';
import type { Network, NetworkState } from './types';

const listeners = new Set<(state: NetworkState) => void>();

/** Tells the listeners of a change. */
export function changeNetwork(isInternetReachable: boolean): void {
  const type = isInternetReachable ? 'wifi' : 'none';
  const state = { isConnected: isInternetReachable, isInternetReachable, type };
  network.script({ getState: async () => state });
  for (const listener of listeners) listener(state);
}

export const network = createFake<Network>(() => {
  listeners.clear();
  return {
    getState: async () => ({ isConnected: true, isInternetReachable: true, type: 'wifi' }),
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
});
