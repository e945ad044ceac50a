import { ignoreAfterLogout } from '../ignoreAfterLogout';
import { incomingLinks } from '../externalLinks/incomingLinks';
import { originOf } from '../webView/originOf.web';
import type { AuthBrowser } from './types';

interface ReturnMessage {
  returnUrl?: string;
}

/**
 * Opens the sign-in page in a pop-up. In a browser, no link can lead back to the app. Instead, the
 * last page of the sign-in posts `{ returnUrl: 'velmormoney://...' }` to the app's window.
 */
export const authBrowser = ignoreAfterLogout<AuthBrowser>({
  open(url, returnUrl = null) {
    const popup = window.open(url, 'auth-browser', 'popup,width=420,height=760');
    if (!popup) return Promise.reject(new Error('The browser blocked the sign-in window'));

    return new Promise((resolve) => {
      const finish = (link: string | null) => {
        clearInterval(watch);
        window.removeEventListener('message', receive);
        popup.close();
        if (link === null) resolve({ type: 'cancel' });
        else if (returnUrl !== null) resolve({ type: 'success', url: link });
        else {
          incomingLinks.deliver(link);
          resolve({ type: 'cancel' });
        }
      };
      const receive = ({ source, origin, data }: MessageEvent<ReturnMessage | null>) => {
        // Checks the origin as well, because `source` stays the same when the pop-up moves on to
        // another site.
        if (source !== popup || origin !== originOf(url)) return;
        if (typeof data?.returnUrl !== 'string') return;
        if (returnUrl === null || data.returnUrl.startsWith(returnUrl)) finish(data.returnUrl);
      };
      // Checks repeatedly, because no event reports that the user has closed the pop-up.
      const watch = setInterval(() => popup.closed && finish(null), 250);
      window.addEventListener('message', receive);
    });
  },
  // Never resolves, because no link can arrive once `open` has closed the pop-up.
  waitForLateReturn: () => new Promise(() => {}),
});
