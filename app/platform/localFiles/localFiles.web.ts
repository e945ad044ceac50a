import { ignoreAfterLogout } from '../ignoreAfterLogout';
import type { LocalFiles } from './types';

/**
 * `remove` deletes a download only after this time, because the browser may still be saving the
 * file.
 */
const SAVING_MS = 60_000;

export const localFiles = ignoreAfterLogout<LocalFiles>({
  async download({ url, headers = {} }) {
    const response = await fetch(url, { headers });
    if (!response.ok) throw new Error(`The download was answered with ${response.status}`);
    return URL.createObjectURL(await response.blob());
  },
  remove: async (uri) => void setTimeout(() => URL.revokeObjectURL(uri), SAVING_MS),
  // `removeOld` and `removeAll` do nothing, because the browser deletes all copies when the page
  // closes.
  removeOld: async () => {},
  removeAll: async () => {},
  async toFormPart({ uri, name, type }) {
    const content = await (await fetch(uri)).blob();
    return new File([content], name, { type });
  },
});
