import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';

/**
 * Pauses before further tries, in milliseconds. The storage may be busy or locked for a moment, and
 * the user must not lose their data.
 */
const WAITS_BEFORE_RETRY = [50, 250, 1000];

export async function readPatiently<Value>(read: () => Promise<Value>): Promise<Value> {
  for (const wait of WAITS_BEFORE_RETRY) {
    try {
      return await read();
    } catch {
      await sleepAcrossSessions(wait);
    }
  }
  return read();
}

export const readStored = (key: string): Promise<string | null> =>
  readPatiently(() => keyValueStorage.getItem(key));
