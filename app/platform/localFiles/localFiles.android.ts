import { File, Paths } from 'expo-file-system';
import type { LocalFiles } from './types';

const read = async (uri: string) => new Uint8Array(await new File(uri).arrayBuffer());

export const localFiles: LocalFiles = {
  async download({ url, name, headers = {} }) {
    const target = new File(Paths.cache, name.replaceAll('/', '_'));
    return (await File.downloadFileAsync(url, target, { headers, idempotent: true })).uri;
  },
  remove: async (uri) => new File(uri).delete(),
  // This build's `fetch` refuses React Native's own `{ uri }` parts: it reads a part by its bytes.
  toFormPart: async ({ uri, name, type }) =>
    ({ name, type, bytes: () => read(uri) }) as unknown as Blob,
};
