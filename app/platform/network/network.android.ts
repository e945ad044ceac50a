import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

const toState = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected,
  // `NetInfo` also reports `false` for some networks that do reach the internet, such as VPNs. So
  // `false` becomes null, which means unknown, unless there is no network at all.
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
