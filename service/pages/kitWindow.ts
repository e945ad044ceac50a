import type { Answer } from '../service.ts';
import { hostedPage, type HostedPage } from './hostedPage.ts';

/** The link at which the phone app receives the result of a third-party SDK's window. */
const PHONE_RETURN_URL = 'velmormoney://kit-window';

/**
 * The values that each page of a third-party SDK's window passes to the next. The phone app
 * receives all `reports` together when the window closes.
 */
export interface KitWindow {
  returnTo: string;
  reports: unknown[];
}

export function readKitWindow(get: (name: string) => string): KitWindow {
  // Accepts only the phone app's link as `returnTo`, because the window's result contains tokens.
  const returnTo = get('returnTo') === PHONE_RETURN_URL ? PHONE_RETURN_URL : '';
  try {
    const reports = JSON.parse(get('reports') || '[]') as unknown;
    return { returnTo, reports: Array.isArray(reports) ? reports : [] };
  } catch {
    return { returnTo, reports: [] };
  }
}

const toScript = (messages: object[]): string => `
  if (window.parent !== window && new URL(parentOrigin).hostname === location.hostname) {
    for (const message of ${JSON.stringify(messages).replaceAll('<', '\\u003c')}) {
      window.parent.postMessage(message, parentOrigin);
    }
  }
`;

/**
 * Returns a page that sends `reports` to the browser app as soon as the page opens. The phone app
 * receives them only when the window closes.
 */
export const kitPage = (page: HostedPage, reports: unknown[]): Answer =>
  hostedPage({ ...page, script: toScript(reports.map((data) => ({ kitWindow: 'report', data }))) });

/** Passes the result of the window to the app, which then closes the window. */
export function closeKitWindow({ returnTo, reports }: KitWindow, data: unknown): Answer {
  if (!returnTo) {
    return hostedPage({ title: 'One moment…', script: toScript([{ kitWindow: 'done', data }]) });
  }
  const answer = { data: JSON.stringify(data), reports: JSON.stringify(reports) };
  const location = `${returnTo}?${new URLSearchParams(answer)}`;
  return { status: 303, headers: { location, 'cache-control': 'no-store' } };
}
