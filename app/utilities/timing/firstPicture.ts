let waiting: Set<() => void> | undefined;

/** A hidden window has no frames. */
const LATEST_MS = 250;

/** From here on, what the first picture doesn't need waits for it. */
export function expectFirstPicture(): void {
  waiting ??= new Set();
}

/** Runs at once, but while the app is drawn for the first time only after that. The answer calls it off. */
export function afterFirstPicture(run: () => void): () => void {
  if (!waiting) {
    run();
    return () => undefined;
  }
  waiting.add(run);
  return () => void waiting?.delete(run);
}

/** The first picture is handed over. Two frames on it is on the screen, and what has waited runs. */
export function endFirstPicture(): () => void {
  const runAll = () => {
    const runs = waiting;
    waiting = undefined;
    runs?.forEach((run) => run());
  };
  let timer = setTimeout(runAll, LATEST_MS);
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => {
      clearTimeout(timer);
      // Not within the frame, which the work would hold up.
      timer = setTimeout(runAll);
    });
  });
  return () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
}
