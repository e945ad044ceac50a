import { setImmediate as others, setTimeout as delay } from 'node:timers/promises';
import { catchUpAll } from './catchUp.ts';
import { contextFor } from './context.ts';
import type { Service } from './service.ts';

const PAUSE_MS = 60_000;

/** While the service runs, everybody's days pass by themselves, and whoever asks meanwhile goes first. */
export async function passDays(service: Service, signal: AbortSignal): Promise<void> {
  while (!signal.aborted) {
    const steps = catchUpAll(contextFor(service, null));
    while (!signal.aborted && !steps.next().done) await others();
    await delay(PAUSE_MS, undefined, { ref: false, signal }).catch(() => undefined);
  }
}
