let waiting: Set<() => void> | undefined;

/**
 * The longest time to wait until the first screen is visible. A hidden window never renders a
 * frame, so the waiting functions run after this time instead.
 */
const LATEST_MS = 250;

/**
 * Call this just before the app is first rendered. Otherwise, `afterFirstRender` does not wait for
 * the first screen.
 */
export function expectFirstRender(): void {
  waiting ??= new Set();
}

/**
 * Runs the function immediately, unless the app is rendering its first screen. In that case, waits
 * until the screen is visible. Call the returned function to cancel.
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
 * Call this as soon as React has rendered the first screen. The functions that were passed to
 * `afterFirstRender` run two frames later, when the screen is visible.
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
      // Runs the waiting functions only after this frame, so that they do not delay it.
      timer = setTimeout(runAll);
    });
  });
  return () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
}
