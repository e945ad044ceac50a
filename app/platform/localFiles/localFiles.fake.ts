/*
 * Returns made-up paths and stores nothing. A form part contains the text of the file's address,
 * not its content.
 */
import { createFake } from '../testing/createFake';
import type { LocalFiles } from './types';

export const localFiles = createFake<LocalFiles>(() => ({
  download: async ({ name }) => `file:///cache/${name}`,
  remove: async () => {},
  removeOld: async () => {},
  removeAll: async () => {},
  toFormPart: async ({ uri, name, type }) => new File([uri], name, { type }),
}));
