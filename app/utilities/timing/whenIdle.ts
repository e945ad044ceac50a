/**
 * The longest wait for an idle app. After this time, the work begins anyway, because the user may
 * already need its result.
 */
const LATEST_MS = 500;

/**
 * Runs the function once the app has rendered the visible content and has time for other work. Call
 * the returned function to cancel.
 */
export function whenIdle(run: () => void): () => void {
  const request = requestIdleCallback(run, { timeout: LATEST_MS });
  return () => cancelIdleCallback(request);
}
