export interface WebCookies {
  /** Removes what all web views were given, so that their sites know nobody any more. */
  clear: () => Promise<void>;
}
