import type { Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';

type App = Pick<TestApp, 'url' | 'service'>;

/**
 * Signs in to the service without the app. Returns a function that sends queries and mutations as
 * the signed-in user.
 */
export async function sendAs(app: App, email = SAMPLE.email) {
  const { session } = await app.service<{ session: string }>('POST', '/client-api/login', {
    ...SAMPLE,
    email,
  });
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows the result of its query
  return async (query: string): Promise<any> => {
    const response = await fetch(new URL('/client-api/graphql', app.url), {
      method: 'POST',
      // Does not keep the connection open. A restart of the service would close it, and the next
      // request could fail.
      headers: {
        'content-type': 'application/json',
        'x-carvolin-session': session,
        connection: 'close',
      },
      body: JSON.stringify({ query }),
    });
    const { data, errors } = (await response.json()) as { data: unknown; errors?: unknown };
    if (errors) throw new Error(JSON.stringify(errors));
    return data;
  };
}

/** Returns a function that asks the service for the user's data, to compare it with the screens. */
export async function askAs(app: App, email = SAMPLE.email) {
  const send = await sendAs(app, email);
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows the result of its query
  return async <Viewer = any>(fields: string): Promise<Viewer> =>
    (await send(`{ viewer { ${fields} } }`)).viewer;
}

/**
 * Returns a list that is empty at first. Each GraphQL request of the page then adds the name of its
 * operation.
 */
export function listSent(page: Page): (string | undefined)[] {
  const sent: (string | undefined)[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/graphql')) return;
    const { operationName, query } = request.postDataJSON() as Record<string, string | undefined>;
    // Skips requests with the full query, because they repeat an earlier request. The app first
    // sends only the query's hash, which a new service may not know yet.
    if (!query) sent.push(operationName);
  });
  return sent;
}

/**
 * Lets the next request of an operation fail. By default, the service refuses it. With
 * `{ drop: true }`, the service carries it out, but the response is lost.
 */
export const failOnce = (app: App, operation: string, how: object = { status: 500 }) =>
  app.service('POST', '/test/controls', { operation, ...how });

/** A mail or a text message. A text message has the subject `Text message`. */
export interface Mail {
  subject: string;
  text: string;
  link: string;
  code: string;
}

/** Returns the mails to an address, or the text messages to a phone number. */
export const mailTo = (app: App, to: string) =>
  app.service<Mail[]>('GET', `/test/mail?to=${encodeURIComponent(to)}`);

export async function lastMail(app: App, to: string): Promise<Mail> {
  const mail = (await mailTo(app, to)).at(-1);
  if (!mail) throw new Error(`Nothing was sent to ${to}`);
  return mail;
}
