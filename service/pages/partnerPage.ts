import type { Answer } from '../service.ts';
import { hostedPage, type HostedPage } from './hostedPage.ts';

export const PARTNERS_PATH = '/www/partners';

const NOTICE = 'This is a sample page. Nothing here is a real offer or application.';
const TELL = '#tell=';

// The browser app adds a key to the page's address. The page sends it with each message, so that
// the app can tell this page from others.
const BRIDGE = `
  const appKey = location.hash.slice(1);
  const tellApp = (text) => {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else if (window.parent !== window) window.parent.postMessage({ key: appKey, text }, parentOrigin);
  };
  addEventListener('click', (event) => {
    const href = event.target.closest('a')?.getAttribute('href') ?? '';
    if (!href.startsWith('${TELL}')) return;
    event.preventDefault();
    tellApp(decodeURIComponent(href.slice(${TELL.length})));
  });
`;

/**
 * Returns the address of a link that sends a message to the app. The scripts of a page call the
 * `tellApp` in `BRIDGE` instead.
 */
export const tellApp = (message: string): string => TELL + encodeURIComponent(message);

/**
 * Returns a sample page in place of a real page of another company. A note on the page says so. The
 * page cannot use the app's origin.
 */
export const partnerPage = (page: HostedPage): Answer =>
  hostedPage({
    brand: 'Sample partner',
    ...page,
    notice: NOTICE,
    isSandboxed: true,
    script: BRIDGE + (page.script ?? ''),
  });
