import { setImmediate as others, setTimeout as delay } from 'node:timers/promises';
import { catchUpAll } from './catchUp.ts';
import { contextFor, type Surroundings } from './context.ts';

const PAUSE_MS = 60_000;

/**
 * Simulates each new day for all users while the service runs, even if they do not open the app.
 * Between two simulated days, the service can handle requests.
 */
export async function keepCatchingUp(
  service: Surroundings,
  signal: AbortSignal,
  pauseMs = PAUSE_MS,
): Promise<void> {
  while (!signal.aborted) {
    const steps = catchUpAll(contextFor(service, null));
    while (!signal.aborted && !steps.next().done) await others();
    await delay(pauseMs, undefined, { ref: false, signal }).catch(() => undefined);
  }
}
