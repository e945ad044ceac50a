import { Directory, File, Paths } from 'expo-file-system';
import { logger } from '~/utilities/logger/logger';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import type { LocalFiles } from './types';

/**
 * Adds members that files and folders have on Android. TypeScript reads the types of
 * `expo-file-system` for browsers, which lack them.
 */
type OnDevice<Entry> = Entry & { uri: string; exists: boolean; delete: () => void };
type DeviceFolder = OnDevice<Directory> & {
  create: (options: { intermediates: boolean; idempotent: boolean }) => void;
};

/**
 * How long a downloaded copy is kept. If the user shares it by email, the email app may read the
 * file only when the email is sent.
 */
const SHARING_MS = 3_600_000;

const getFolder = (...path: string[]) =>
  new Directory(Paths.cache, 'copies', ...path) as DeviceFolder;

const read = async (uri: string) => new Uint8Array(await new File(uri).arrayBuffer());

function removeFrom(folder: DeviceFolder, isUnwanted: (name: string) => boolean): void {
  try {
    if (!folder.exists) return;
    for (const entry of folder.list() as OnDevice<Directory>[]) {
      if (isUnwanted(entry.name)) entry.delete();
    }
  } catch (error) {
    logger.warn('Documents stay in the cache', { error });
  }
}

const removeOld = async () =>
  removeFrom(getFolder(), (name) => Date.now() - Number(name) >= SHARING_MS);

/** The cache folders that contain the user's documents. The pickers store copies there, too. */
const DOCUMENTS = ['copies', 'DocumentPicker', 'ImagePicker'];

export const localFiles = ignoreAfterLogout<LocalFiles>({
  async download({ url, name, headers = {} }) {
    // Gives each download its own folder, so that it can't overwrite another document of the same
    // name. `removeOld` reads the time of the download from the folder's name.
    const folder = getFolder(String(Date.now()));
    folder.create({ intermediates: true, idempotent: true });
    const target = new File(folder, name.replaceAll('/', '_'));
    const copy = await File.downloadFileAsync(url, target, { headers, idempotent: true });
    return (copy as OnDevice<File>).uri;
  },
  remove: async () => void setTimeout(() => void removeOld(), SHARING_MS),
  removeOld,
  removeAll: async () =>
    removeFrom(new Directory(Paths.cache) as DeviceFolder, (name) => DOCUMENTS.includes(name)),
  // The app's `fetch` can't upload React Native's usual `{ uri }` objects. Instead, it calls
  // `bytes` to read the file.
  toFormPart: async ({ uri, name, type }) =>
    ({ name, type, bytes: () => read(uri) }) as unknown as Blob,
});
