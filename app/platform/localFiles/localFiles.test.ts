/*
 * Runs the Android file cache against a simulated disk, which is a set of addresses. Fake timers
 * drive both the delayed deletion and `Date.now()`, from which the download folders get their
 * names, so the age of a copy follows the test's clock.
 */
import { localFiles } from './localFiles.android';

/**
 * Jest moves the `jest.mock` call above the imports and lets its factory use outer variables such
 * as this one only if their names start with `mock`.
 */
const mockDisk = new Set<string>();

jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...path: (string | Entry)[]) {
      this.uri = path.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    get #content() {
      // The added slashes let an address match itself, but keep `copies` from matching a neighbor
      // such as `copies2`.
      return [...mockDisk].filter((uri) => `${uri}/`.startsWith(`${this.uri}/`));
    }
    get exists() {
      return this.#content.length > 0;
    }
    list() {
      const names = this.#content.map((uri) => uri.slice(this.uri.length + 1).split('/')[0]!);
      // A folder `copies/5` and its document `copies/5/loan.pdf` both yield the name `5`, which
      // the set reduces to one entry.
      return [...new Set(names)].map((name) => new Entry(this, name));
    }
    create() {
      mockDisk.add(this.uri);
    }
    delete() {
      if (!this.exists) throw new Error('Nothing to delete');
      this.#content.forEach((uri) => mockDisk.delete(uri));
    }
    static async downloadFileAsync(_url: string, target: Entry) {
      mockDisk.add(target.uri);
      return target;
    }
  }
  return { File: Entry, Directory: Entry, Paths: { cache: new Entry('file:///cache') } };
});

const MINUTE = 60_000;
const download = () => localFiles.download({ url: 'https://lender.test/1', name: 'loan.pdf' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a downloaded document stays on the device for an hour, so that other apps can read it', async () => {
  const first = await download();
  await localFiles.remove(first);
  await jest.advanceTimersByTimeAsync(59 * MINUTE);
  expect(mockDisk).toContain(first);

  const second = await download();
  // At 60 minutes, the timer set by `remove` fires. The first copy is then exactly an hour old and
  // goes, while the second is one minute old and stays.
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(mockDisk).not.toContain(first);
  expect(mockDisk).toContain(second);

  // Simulates that the app ended before it deleted the second copy, and started again an hour after
  // the download.
  jest.setSystemTime(Date.now() + 59 * MINUTE);
  await localFiles.removeOld();
  expect(mockDisk).not.toContain(second);
});

test('`removeAll` deletes all documents of the user and nothing else in the cache', async () => {
  const left = ['file:///cache/image_cache/logo.png'];
  const documents = ['DocumentPicker/statement.csv', 'ImagePicker/bill.jpg'];
  [...left, ...documents.map((name) => `file:///cache/${name}`)].forEach((uri) =>
    mockDisk.add(uri),
  );
  // Fills `copies`, the third folder that `removeAll` must clear.
  await download();
  await localFiles.removeAll();
  expect([...mockDisk]).toEqual(left);
});
