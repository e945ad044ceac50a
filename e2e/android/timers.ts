const { setTimeout: startTimer, clearTimeout: stopTimer } = globalThis;

export const pause = (ms: number): Promise<void> =>
  new Promise((resolve) => void startTimer(resolve, ms));

const MOMENT_MS = 20;
const FRAME_MS = 30;
export const SOON_MS = 500;

/**
 * Timers of more than 30 and up to 500 ms run this many times faster, because nobody watches the
 * animations of a test.
 */
const HASTE = 10;

/** Short timers that have not run yet. While there are any, the screen may still change. */
const soon = new Set<unknown>();

export const isAnythingDue = (): boolean => soon.size > 0;

/**
 * Whether a control is being pressed. During a press, short timers run at once, such as those that
 * wait for a closing sheet.
 */
let isActing = false;

export async function doAtOnce(act: () => Promise<unknown>): Promise<void> {
  isActing = true;
  await act();
  isActing = false;
}

/**
 * Long timers that became due while a test tried controls. They run when the test calls `letGo`.
 */
let late: Map<unknown, () => void> | undefined;
let lateAfter = MOMENT_MS;

globalThis.setTimeout = ((run: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) => {
  const delay = isActing && ms <= SOON_MS ? 0 : ms;
  const isSoon = delay <= SOON_MS;
  const timer = startTimer(
    () => {
      soon.delete(timer);
      if (late && delay > lateAfter) late.set(timer, () => run(...args));
      else run(...args);
    },
    isSoon && delay > FRAME_MS ? delay / HASTE : delay,
  );
  if (isSoon) soon.add(timer);
  return timer;
}) as typeof setTimeout;
globalThis.clearTimeout = ((timer?: number) => {
  soon.delete(timer);
  late?.delete(timer);
  stopTimer(timer);
}) as typeof clearTimeout;
// Cancels idle callbacks like timers, because the test runner's `requestIdleCallback` uses a timer.
globalThis.cancelIdleCallback = globalThis.clearTimeout;

/**
 * Holds back timers longer than `after` milliseconds until `letGo` is called. On a busy machine,
 * they could otherwise run during the next press and count as its effect.
 */
export function holdTimers(after = MOMENT_MS): {
  letGo: () => void;
  whileGoing: (work: () => Promise<void>) => Promise<void>;
} {
  const held = new Map<unknown, () => void>();
  late = held;
  lateAfter = after;
  return {
    letGo() {
      late = undefined;
      for (const run of held.values()) run();
    },
    async whileGoing(work) {
      late = undefined;
      await work();
      late = held;
    },
  };
}
