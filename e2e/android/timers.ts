const { setTimeout: startTimer, clearTimeout: stopTimer } = globalThis;

export const pause = (ms: number): Promise<void> =>
  new Promise((resolve) => void startTimer(resolve, ms));

const MOMENT_MS = 20;
const FRAME_MS = 30;
export const SOON_MS = 500;

/** Nobody watches how a sheet slides in: what comes soon comes sooner, and still in its order. */
const HASTE = 10;

/** What the app does soon: a screen at rest waits for none of it. */
const soon = new Set<unknown>();

export const isAnythingDue = (): boolean => soon.size > 0;

/** A control is being pressed: what it does once a sheet has closed, or typing has paused, comes at once. */
let isActing = false;

export async function doAtOnce(act: () => Promise<unknown>): Promise<void> {
  isActing = true;
  await act();
  isActing = false;
}

/** What was due while controls were tried. */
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
// The runner's stand-in is a timer as well.
globalThis.cancelIdleCallback = globalThis.clearTimeout;

/** What the app does after a while would be told of whichever control a machine has got to by then. */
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
