import type { PressKind } from './PressKind';

let timer: ReturnType<typeof setTimeout> | undefined;

/** The page's style sheet takes the buttons out of the finger's reach, where everyone can see it. */
export function holdPresses(
  milliseconds: number,
  kinds: readonly PressKind[],
  _untilTouch?: number,
): void {
  const page = document.documentElement;
  page.dataset['arriving'] = kinds.join(' ');
  clearTimeout(timer);
  timer = setTimeout(() => delete page.dataset['arriving'], milliseconds);
}

export const isPressHeld = (_kind: PressKind, _touch?: number): boolean => false;
