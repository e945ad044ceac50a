import type { Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';

type App = Pick<TestApp, 'url' | 'service'>;

/** Sends whole operations as that user, beside the app. */
export async function sendAs(app: App, email = SAMPLE.email) {
  const { session } = await app.service<{ session: string }>('POST', '/client-api/login', {
    ...SAMPLE,
    email,
  });
  // oxlint-disable-next-line typescript/no-explicit-any -- each flow knows what it asked for
  return async (query: string): Promise<any> => {
    const response = await fetch(new URL('/client-api/graphql', app.url), {
      method: 'POST',
      // A kept connection would lead to the service as it was before a restart.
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

/** Asks what the service itself says of that user: for the figures that the screens have to show. */
export async function askAs(app: App, email = SAMPLE.email) {
  const send = await sendAs(app, email);
  // oxlint-disable-next-line typescript/no-explicit-any -- each flow knows what it asked for
  return async <Viewer = any>(fields: string): Promise<Viewer> =>
    (await send(`{ viewer { ${fields} } }`)).viewer;
}

/** What the page asks the service from now on. */
export function listSent(page: Page): (string | undefined)[] {
  const sent: (string | undefined)[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/graphql')) return;
    const { operationName, query } = request.postDataJSON() as Record<string, string | undefined>;
    // Each request goes out by its hash, and once more in full where the service asks for that.
    if (!query) sent.push(operationName);
  });
  return sent;
}

/** The next request of this operation fails: refused, or carried out with its answer lost. */
export const failOnce = (app: App, operation: string, how: object = { status: 500 }) =>
  app.service('POST', '/test/controls', { operation, ...how });

/** A mail has a subject, a text its words. */
export interface Mail {
  subject: string;
  text: string;
  link: string;
  code: string;
}

/** What was sent to an address or, as a text, to a number. */
export const mailTo = (app: App, to: string) =>
  app.service<Mail[]>('GET', `/test/mail?to=${encodeURIComponent(to)}`);

export async function lastMail(app: App, to: string): Promise<Mail> {
  const mail = (await mailTo(app, to)).at(-1);
  if (!mail) throw new Error(`Nothing was sent to ${to}`);
  return mail;
}
