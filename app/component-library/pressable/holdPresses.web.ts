let timer: ReturnType<typeof setTimeout> | undefined;

/** The page's style sheet takes the buttons out of the finger's reach, where everyone can see it. */
export function holdPresses(milliseconds: number, withTabs: boolean, _untilTouch?: number): void {
  const page = document.documentElement;
  page.dataset['arriving'] = withTabs ? 'with tabs' : '';
  clearTimeout(timer);
  timer = setTimeout(() => delete page.dataset['arriving'], milliseconds);
}

export const isPressHeld = (_isTab: boolean, _touch?: number): boolean => false;
