import { endWithSession } from '../endWithSession';
import type { DocumentPicker } from './types';

export const documentPicker = endWithSession<DocumentPicker>({
  async pick({ types, multiple = false } = {}) {
    const { getDocumentAsync } = await import('expo-document-picker');
    const result = await getDocumentAsync({ type: types, multiple, base64: false });
    if (result.canceled) return null;
    return result.assets.map(({ uri, name, mimeType = null, size = null }) => ({
      uri,
      name,
      mimeType,
      size,
    }));
  },
});
