import type { Answer } from '../service.ts';
import { hostedPage, type HostedPage } from './hostedPage.ts';

export const PARTNERS_PATH = '/www/partners';

const NOTICE = 'This page is a sample. Nothing is offered or applied for here.';
const TELL = '#tell=';

// In a browser the app puts a key behind the address, by which it knows this page from any other.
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

/** The address of a link that sends the app a message. A page's script calls `tellApp` for that. */
export const tellApp = (message: string): string => TELL + encodeURIComponent(message);

/** Stands in for a page of another firm: it says so, and gets nothing of the app's origin. */
export const partnerPage = (page: HostedPage): Answer =>
  hostedPage({
    brand: 'Sample partner',
    ...page,
    notice: NOTICE,
    isSandboxed: true,
    script: BRIDGE + (page.script ?? ''),
  });
