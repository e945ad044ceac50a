let waiting: Set<() => void> | undefined;

/** The longest wait for the first frames, because a hidden window has none. */
const LATEST_MS = 250;

/**
 * Call this just before the app is first rendered. From then on, work for `afterFirstRender`
 * waits.
 */
export function expectFirstRender(): void {
  waiting ??= new Set();
}

/**
 * Runs the function immediately, or during the app's first render as soon as the first screen is
 * visible. The returned function cancels it.
 */
export function afterFirstRender(run: () => void): () => void {
  if (!waiting) {
    run();
    return () => undefined;
  }
  waiting.add(run);
  return () => void waiting?.delete(run);
}

/**
 * Call this once React has rendered the first screen. Two frames later, the screen is visible and
 * the waiting work runs.
 */
export function endFirstRender(): () => void {
  const runAll = () => {
    const runs = waiting;
    waiting = undefined;
    runs?.forEach((run) => run());
  };
  let timer = setTimeout(runAll, LATEST_MS);
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => {
      clearTimeout(timer);
      // Runs the work after the frame, because it would delay the frame.
      timer = setTimeout(runAll);
    });
  });
  return () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
}
