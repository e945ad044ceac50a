export interface WebCookies {
  /** Deletes the cookies of all web views, so that their sites no longer recognize the user. */
  clear: () => Promise<void>;
}
