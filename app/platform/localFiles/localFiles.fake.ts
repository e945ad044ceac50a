import { createFake } from '../testing/createFake';
import type { LocalFiles } from './types';

export const localFiles = createFake<LocalFiles>(() => ({
  toFormPart: async ({ uri, name, type }) => new File([uri], name, { type }),
}));
