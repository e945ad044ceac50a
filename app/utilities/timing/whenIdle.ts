/** A user who is quick must not wait for the app to come to rest. */
const LATEST_MS = 500;

/** Runs it once the app has drawn what is in sight and has time for the rest. The answer calls it off. */
export function whenIdle(run: () => void): () => void {
  const request = requestIdleCallback(run, { timeout: LATEST_MS });
  return () => cancelIdleCallback(request);
}
