import { logger } from '~/utilities/logger/logger';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';

/** A skeleton that gives way so soon costs more time to draw than it fills. */
const PATIENCE_MS = 100;

let requested: Promise<unknown> | undefined;

/** Asks for what the first screen shows. If that fails, the screen asks again and tells the user. */
export function requestFirstData(request: () => Promise<unknown> | void): void {
  const run = async () => request();
  requested = run().catch((error: unknown) =>
    logger.warn('The first screen’s data could not be asked for ahead', { error }),
  );
}

/** Called when all but the data is there: what comes before then has cost no time. */
export const waitForFirstData = (): Promise<unknown> =>
  Promise.race([requested, sleepAcrossSessions(PATIENCE_MS)]);
