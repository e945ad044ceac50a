import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

const toState = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected,
  // The kit also says "false" for a VPN that reports no bandwidth, and where a network blocks the
  // system's own check. Both may well reach the service.
  isInternetReachable: type === 'none' ? false : isInternetReachable || null,
  type,
});

export const network: Network = {
  getState: async () => toState(await NetInfo.fetch()),
  subscribe(listener) {
    // The kit also tells the present state at once, which is no change.
    let isFirst = true;
    return NetInfo.addEventListener((state) => {
      if (!isFirst) listener(toState(state));
      isFirst = false;
    });
  },
};
