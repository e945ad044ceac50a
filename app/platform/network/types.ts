export interface NetworkState {
  isConnected: boolean | null;
  /** Null while nobody knows. */
  isInternetReachable: boolean | null;
  /** Such as "wifi", "cellular" or "none"; "unknown" where the device doesn't tell. */
  type: string;
}

export interface Network {
  getState: () => Promise<NetworkState>;
  /** Tells every later change; the answer ends it. */
  subscribe: (listener: (state: NetworkState) => void) => () => void;
}
