import { File, Paths } from 'expo-file-system';
import type { LocalFiles } from './types';

/** The compiler picks the kit's browser half, which declares neither. */
type DeviceFile = File & { uri: string; delete: () => void };

const read = async (uri: string) => new Uint8Array(await new File(uri).arrayBuffer());

export const localFiles: LocalFiles = {
  async download({ url, name, headers = {} }) {
    const target = new File(Paths.cache, name.replaceAll('/', '_'));
    const copy = await File.downloadFileAsync(url, target, { headers, idempotent: true });
    return (copy as DeviceFile).uri;
  },
  remove: async (uri) => (new File(uri) as DeviceFile).delete(),
  // This build's `fetch` refuses React Native's own `{ uri }` parts: it reads a part by its bytes.
  toFormPart: async ({ uri, name, type }) =>
    ({ name, type, bytes: () => read(uri) }) as unknown as Blob,
};
