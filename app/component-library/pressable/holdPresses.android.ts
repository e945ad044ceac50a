let buttonsHeldUntil = -Infinity;
let tabsHeldUntil = -Infinity;

export function holdPresses(milliseconds: number, withTabs: boolean): void {
  buttonsHeldUntil = Date.now() + milliseconds;
  tabsHeldUntil = withTabs ? buttonsHeldUntil : -Infinity;
}

export const isPressHeld = (isTab: boolean): boolean =>
  Date.now() < (isTab ? tabsHeldUntil : buttonsHeldUntil);
