import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { sleepAcrossSessions } from '~/utilities/timing/sleepAcrossSessions';

/** Pauses between attempts to read, in milliseconds. The storage may be locked for a moment. */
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
