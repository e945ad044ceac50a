export interface NetworkState {
  isConnected: boolean | null;
  /** Null while nobody knows. */
  isInternetReachable: boolean | null;
}

export interface Network {
  getState: () => Promise<NetworkState>;
  /** Tells every later change; the answer ends it. */
  subscribe: (listener: (state: NetworkState) => void) => () => void;
}
