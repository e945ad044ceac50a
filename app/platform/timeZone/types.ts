export interface TimeZone {
  /**
   * Returns whether the phone has moved to a time zone with another time since the first call. Call
   * this at the start, too. The app's JavaScript engine on Android keeps its first offset from UTC,
   * so dates are wrong until the app restarts.
   */
  hasChanged: () => boolean;
}
