export interface Splash {
  /** Keeps the native splash screen visible until `hide` is called. */
  preventAutoHide: () => Promise<void>;
  hide: () => Promise<void>;
}
