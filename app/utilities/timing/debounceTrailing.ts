import { forThisSession } from '../session/forThisSession';

/**
 * Runs only the last of several calls, after a pause of `waitMs`. Does nothing if the session has
 * ended by then.
 */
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
