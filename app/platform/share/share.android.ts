/*
 * Opens the share sheet for text through React Native and for files through `expo-sharing`. Both
 * methods are wrapped in `ignoreAfterLogout`.
 */
import { shareAsync } from 'expo-sharing';
import { Share as ShareSheet } from 'react-native';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import type { Share } from './types';

export const share = ignoreAfterLogout<Share>({
  async shareText(content) {
    const { action } = await ShareSheet.share(content, { dialogTitle: content.title });
    return action === ShareSheet.sharedAction;
  },
  // The default `{}` lets callers leave out the options.
  shareFile: (uri, { mimeType, title } = {}) => shareAsync(uri, { mimeType, dialogTitle: title }),
});
