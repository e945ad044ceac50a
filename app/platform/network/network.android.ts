import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

const toState = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected,
  // The package also reports `false` for some VPNs, and for networks that block Android's own
  // check. Such networks may still reach the internet, so the result is null, which means unknown.
  isInternetReachable: type === 'none' ? false : isInternetReachable || null,
  type,
});

export const network: Network = {
  getState: async () => toState(await NetInfo.fetch()),
  subscribe(listener) {
    // Skips the first report, because it contains the current state, not a change.
    let isFirst = true;
    return NetInfo.addEventListener((state) => {
      if (!isFirst) listener(toState(state));
      isFirst = false;
    });
  },
};
