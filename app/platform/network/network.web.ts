/*
 * Derives the network state from `navigator.onLine`, which is read anew for each query and each
 * `online` or `offline` event.
 */
import type { Network, NetworkState } from './types';

const read = (): NetworkState => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  type: navigator.onLine ? 'unknown' : 'none',
});

export const network: Network = {
  getState: async () => read(),
  subscribe(listener) {
    // Both removals need this same function, or the listener would stay registered.
    const tell = () => listener(read());
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
