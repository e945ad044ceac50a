export interface TimeZone {
  /**
   * Returns whether the phone has moved to a time zone with another UTC offset. If so, the app must
   * restart, because Android's JavaScript engine keeps the old offset. Also call this at startup,
   * to store the initial time zone.
   */
  hasChanged: () => boolean;
}
