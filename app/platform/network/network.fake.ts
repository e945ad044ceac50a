import { createFake } from '../testing/createFake';
import type { Network, NetworkState } from './types';

const listeners = new Set<(state: NetworkState) => void>();

/**
 * Reports a change to the listeners. Null means that it is unknown whether the network reaches the
 * internet.
 */
export function changeNetwork(isInternetReachable: boolean | null): void {
  const isConnected = isInternetReachable !== false;
  const state = { isConnected, isInternetReachable, type: isConnected ? 'wifi' : 'none' };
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
