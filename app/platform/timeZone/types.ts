export interface TimeZone {
  /**
   * Returns whether the phone has moved to a time zone with another UTC offset since the first
   * call. Make the first call at startup. After a move, dates are wrong until the app restarts,
   * because Android's JavaScript engine keeps the old offset.
   */
  hasChanged: () => boolean;
}
