// Not by the calendar's clock: set back, it would hold them for hours.
let buttonsHeldUntil = -Infinity;
let tabsHeldUntil = -Infinity;

export function holdPresses(milliseconds: number, withTabs: boolean): void {
  buttonsHeldUntil = performance.now() + milliseconds;
  tabsHeldUntil = withTabs ? buttonsHeldUntil : -Infinity;
}

export const isPressHeld = (isTab: boolean): boolean =>
  performance.now() < (isTab ? tabsHeldUntil : buttonsHeldUntil);
