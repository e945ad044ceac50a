import { ignoreAfterLogout } from '../ignoreAfterLogout';
import { clipboard } from '../clipboard/clipboard.web';
import { showKitDialog } from '../kitWindow/showKitDialog.web';
import type { Share, ShareContent } from './types';

async function handOver({ message, title }: ShareContent): Promise<boolean> {
  // Copies the text if the browser has no share sheet, as on most desktop computers.
  if (!navigator.share) {
    await clipboard.setString(message);
    return showKitDialog({ title: 'Copied', message, confirmLabel: 'OK' });
  }
  try {
    await navigator.share({ text: message, title });
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
}

export const share = ignoreAfterLogout<Share>({
  async shareText(content) {
    try {
      return await handOver(content);
    } catch (error) {
      if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') throw error;
      // Asks the user to press again, because browsers open the share sheet only right after a
      // press.
      const { title = 'Share', message } = content;
      const labels = { confirmLabel: 'Share', cancelLabel: 'Cancel' };
      return (await showKitDialog({ title, message, ...labels })) && handOver(content);
    }
  },
  async shareFile(uri, { title } = {}) {
    const link = document.createElement('a');
    link.href = uri;
    link.download = title ?? '';
    link.click();
  },
});
