import { sleep } from '~/utilities/timing/sleep';
import { querySyncingIds } from './querySyncingIds';

const INTERVAL_MS = 1500;
const LIMIT_MS = 20_000;

/**
 * Waits until the bank connections in `idsToPoll` have finished syncing, but not longer than
 * `LIMIT_MS`. Returns `unknown` if the service never reported their status.
 */
export async function pollMasterAccountStatus(
  idsToPoll: ReadonlySet<string>,
): Promise<'done' | 'syncing' | 'unknown'> {
  let state: 'syncing' | 'unknown' = 'unknown';
  for (let timePassed = 0; ; timePassed += INTERVAL_MS) {
    await sleep(INTERVAL_MS);
    if (timePassed > LIMIT_MS) return state;
    const syncing = await querySyncingIds();
    if (syncing?.every((id) => !idsToPoll.has(id))) return 'done';
    if (syncing) state = 'syncing';
  }
}
