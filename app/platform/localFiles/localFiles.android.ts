import { File } from 'expo-file-system';
import type { LocalFiles } from './types';

const read = async (uri: string) => new Uint8Array(await new File(uri).arrayBuffer());

export const localFiles: LocalFiles = {
  // This build's `fetch` refuses React Native's own `{ uri }` parts: it reads a part by its bytes.
  toFormPart: async ({ uri, name, type }) =>
    ({ name, type, bytes: () => read(uri) }) as unknown as Blob,
};
