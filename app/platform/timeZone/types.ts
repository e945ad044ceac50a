export interface TimeZone {
  /**
   * Returns whether the phone has moved to a time zone with another offset from UTC since the first
   * call. So call this at startup, too. On Android, dates are then wrong until the app restarts,
   * because its JavaScript engine keeps the old offset.
   */
  hasChanged: () => boolean;
}
