import type { DocumentPickerResult } from 'expo-document-picker';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import type { DocumentPicker } from './types';

/**
 * Treats the second tap of a double tap as canceled. Android rejects it, because the first one has
 * opened the picker.
 */
function ignoreSecondTap(error: { code?: string }): DocumentPickerResult {
  if (error.code === 'ERR_PICKING_IN_PROGRESS') return { canceled: true, assets: null };
  throw error;
}

export const documentPicker = ignoreAfterLogout<DocumentPicker>({
  async pick({ types, multiple = false } = {}) {
    const { getDocumentAsync } = await import('expo-document-picker');
    const result = await getDocumentAsync({ type: types, multiple, base64: false }).catch(
      ignoreSecondTap,
    );
    if (result.canceled) return null;
    return result.assets.map(({ uri, name, mimeType = null, size = null }) => ({
      uri,
      name,
      mimeType,
      size,
    }));
  },
});
