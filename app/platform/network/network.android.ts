import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

const toState = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected,
  // The package also reports "false" for a VPN without a known bandwidth, and for a network that
  // blocks Android's own check. Both may reach the service, so their state is unknown.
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
