export interface NetworkState {
  isConnected: boolean | null;
  /** Null if unknown. */
  isInternetReachable: boolean | null;
  /** For example "wifi", "cellular" or "none". "unknown" if the device does not report the type. */
  type: string;
}

export interface Network {
  getState: () => Promise<NetworkState>;
  /** Reports every later change. The returned function unsubscribes. */
  subscribe: (listener: (state: NetworkState) => void) => () => void;
}
