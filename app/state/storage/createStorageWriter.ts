import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { otherTabs } from '~/platform/otherTabs/otherTabs';

interface Options {
  setItem?: (key: string, text: string) => Promise<unknown>;
  /**
   * Called when another browser tab has changed the entry, with the new text and the previous one.
   */
  onOtherTabChange?: (text: string | null, before: string | null) => void;
}

interface Request {
  createText: () => string;
  settle: { resolve: (didWrite: boolean) => void; reject: (error: unknown) => void }[];
}

const underWay = new Set<Promise<void>>();

/** Waits until all pending writes have reached the device or failed. */
export async function finishStorageWrites(): Promise<void> {
  while (underWay.size > 0) await Promise.all(underWay);
}

const setInStorage = (key: string, text: string): Promise<unknown> =>
  keyValueStorage.setItem(key, text);

/**
 * Creates a function that writes an entry of the device's storage. Calls made during a write share
 * the next write, which stores the newest text.
 */
export function createStorageWriter(
  key: string,
  { setItem = setInStorage, onOtherTabChange }: Options = {},
) {
  let waiting: Request | undefined;
  let isRunning = false;
  let written: string | undefined;

  if (onOtherTabChange) {
    otherTabs.watch(key, (...texts) => {
      written = undefined;
      onOtherTabChange(...texts);
    });
  }

  const run = async (): Promise<void> => {
    // Waits, so that changes made at the same time are written together.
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
        // Returns true to only one of the callers, so that each write is reported once.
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
