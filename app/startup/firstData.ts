import { logger } from '~/utilities/logger/logger';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';

/**
 * How long to wait for data before a skeleton is shown. If the data arrives within this time,
 * rendering a skeleton would only cause a delay.
 */
const PATIENCE_MS = 100;

let requested: Promise<unknown> | undefined;

/**
 * Requests the data of the first screen early. If this fails, the screen requests the data again
 * when it opens.
 */
export function requestFirstData(request: () => Promise<unknown> | void): void {
  const run = async () => request();
  requested = run().catch((error: unknown) =>
    logger.warn('The first screen’s data could not be asked for ahead', { error }),
  );
}

/**
 * Waits briefly for the data of the first screen. Call this once everything else has loaded, so
 * that the app does not wait longer than necessary.
 */
export const waitForFirstData = (): Promise<unknown> =>
  Promise.race([requested, sleepAcrossSessions(PATIENCE_MS)]);
