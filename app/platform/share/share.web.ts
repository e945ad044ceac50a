import { endWithSession } from '../endWithSession';
import { clipboard } from '../clipboard/clipboard.web';
import { showKitDialog } from '../kitWindow/showKitDialog.web';
import type { Share } from './types';

export const share = endWithSession<Share>({
  async shareText({ message, title }) {
    // Desktop browsers mostly have no share sheet.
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
  },
  async shareFile(uri, { title } = {}) {
    const link = document.createElement('a');
    link.href = uri;
    link.download = title ?? '';
    link.click();
  },
});
