import { forThisSession } from '../session/forThisSession';

/** Runs the last of several calls, once none has followed it for a while and the session still lasts. */
export function debounceTrailing<Args extends unknown[]>(
  run: (...args: Args) => void,
  waitMs: number,
): (...args: Args) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    clearTimeout(timer);
    timer = setTimeout(
      forThisSession(() => run(...args)),
      waitMs,
    );
  };
}
