import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { otherTabs } from '~/platform/otherTabs/otherTabs';

interface Options {
  setItem?: (key: string, text: string) => Promise<unknown>;
  /** Another tab has written the entry since: its text, and the one before. */
  takeIn?: (text: string | null, before: string | null) => void;
}

interface Request {
  createText: () => string;
  settle: { resolve: (didWrite: boolean) => void; reject: (error: unknown) => void }[];
}

const underWay = new Set<Promise<void>>();

/** Settles once every write that has been asked for has reached the device, or has failed. */
export async function finishStorageWrites(): Promise<void> {
  while (underWay.size > 0) await Promise.all(underWay);
}

const setInStorage = (key: string, text: string): Promise<unknown> =>
  keyValueStorage.setItem(key, text);

/**
 * Writes one entry of device storage, one write at a time and always the newest text last. Calls
 * made in one go, or while a write runs, become one write, for which one of them gets true.
 */
export function createStorageWriter(key: string, { setItem = setInStorage, takeIn }: Options = {}) {
  let waiting: Request | undefined;
  let isRunning = false;
  let written: string | undefined;

  if (takeIn) {
    otherTabs.watch(key, (...texts) => {
      written = undefined;
      takeIn(...texts);
    });
  }

  const run = async (): Promise<void> => {
    // Lets all changes of the running step gather first.
    await Promise.resolve();
    while (waiting) {
      const { createText, settle } = waiting;
      waiting = undefined;
      try {
        const text = createText();
        const isNew = text !== written;
        if (isNew) {
          written = undefined;
          await setItem(key, text);
          written = text;
        }
        settle.forEach(({ resolve }, index) => resolve(isNew && index === 0));
      } catch (error) {
        for (const { reject } of settle) reject(error);
      }
    }
    isRunning = false;
  };

  return (createText: () => string): Promise<boolean> =>
    new Promise((resolve, reject) => {
      waiting = { createText, settle: [...(waiting?.settle ?? []), { resolve, reject }] };
      if (isRunning) return;
      isRunning = true;
      const writing: Promise<void> = run().finally(() => underWay.delete(writing));
      underWay.add(writing);
    });
}
