import type { Answer } from '../service.ts';
import { hostedPage, type HostedPage } from './hostedPage.ts';

/** The address at which a phone's app waits for the answer of a kit's window. */
const PHONE_RETURN_URL = 'velmormoney://kit-window';

/** What a window has to carry from page to page: a phone hears everything only at the end. */
export interface KitWindow {
  returnTo: string;
  reports: unknown[];
}

export function readKitWindow(get: (name: string) => string): KitWindow {
  // Answers hold tokens, so they go nowhere else.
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

/** A page that tells the app in a browser at once what happened on the way to it. */
export const kitPage = (page: HostedPage, reports: unknown[]): Answer =>
  hostedPage({ ...page, script: toScript(reports.map((data) => ({ kitWindow: 'report', data }))) });

/** Hands the answer to the app, which closes the window. */
export function closeKitWindow({ returnTo, reports }: KitWindow, data: unknown): Answer {
  if (!returnTo) {
    return hostedPage({ title: 'One moment…', script: toScript([{ kitWindow: 'done', data }]) });
  }
  const answer = { data: JSON.stringify(data), reports: JSON.stringify(reports) };
  const location = `${returnTo}?${new URLSearchParams(answer)}`;
  return { status: 303, headers: { location, 'cache-control': 'no-store' } };
}
