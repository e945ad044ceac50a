import type { LocalFiles } from './types';

export const localFiles: LocalFiles = {
  async toFormPart({ uri, name, type }) {
    const content = await (await fetch(uri)).blob();
    return new File([content], name, { type });
  },
};
