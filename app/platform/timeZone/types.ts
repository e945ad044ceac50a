export interface TimeZone {
  /**
   * Whether the clock shows another hour than where the app's code started, which the first call
   * takes for the present place. Android's engine keeps the offset from UTC of that place, so dates
   * are wrong until the code starts again.
   */
  hasChanged: () => boolean;
}
