interface Hold {
  /** Not by the calendar's clock: set back, it would hold them for hours. */
  until: number;
  /** A phone that was busy with drawing the page hands a tap on when the wait is over. */
  untilTouch: number;
}

const NONE: Hold = { until: -Infinity, untilTouch: -Infinity };
let ofButtons = NONE;
let ofTabs = NONE;

export function holdPresses(milliseconds: number, withTabs: boolean, untilTouch = NaN): void {
  ofButtons = { until: performance.now() + milliseconds, untilTouch };
  ofTabs = withTabs ? ofButtons : NONE;
}

export function isPressHeld(isTab: boolean, touch = NaN): boolean {
  const { until, untilTouch } = isTab ? ofTabs : ofButtons;
  return performance.now() < until || touch < untilTouch;
}
