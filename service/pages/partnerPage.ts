import type { Answer } from '../service.ts';
import { hostedPage, type HostedPage } from './hostedPage.ts';

export const PARTNERS_PATH = '/www/partners';

const NOTICE = 'This is a sample page. Nothing here is a real offer or application.';
const TELL = '#tell=';

// The browser app adds a key to the page's address. The page sends the key with each message, so
// that the app can distinguish this page from others.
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
 * Returns the `href` of a link. When the user taps the link, the page sends `message` to the app.
 */
export const tellApp = (message: string): string => TELL + encodeURIComponent(message);

/**
 * Returns a sample in place of another company's real page. A note tells the user that the page is
 * a sample. The page is sandboxed, so it cannot read the app's data.
 */
export const partnerPage = (page: HostedPage): Answer =>
  hostedPage({
    brand: 'Sample partner',
    ...page,
    notice: NOTICE,
    isSandboxed: true,
    script: BRIDGE + (page.script ?? ''),
  });
