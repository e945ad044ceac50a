import { fork } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { runInThisContext } from 'node:vm';
import type { Backstage } from '../tour/Stop.ts';

/** The runner's own `fetch` is a stub. */
export const realFetch = runInThisContext('fetch') as typeof fetch;

export const urlOf = (address: RequestInfo | URL): string =>
  typeof address === 'object' && 'url' in address ? address.url : String(address);

export const PASSWORD = 'household';

const MOST_DELAY_MS = 5000;

/** A page that waits for an answer is seen at once here: nobody takes its picture. */
const hasten = (name: string, value: unknown): unknown =>
  name === 'delayMs' ? Math.min(Number(value), MOST_DELAY_MS) : value;

export type Household = Awaited<ReturnType<typeof openHousehold>>;

/** The real service with its sample data. */
export async function openHousehold() {
  const { clockOffset } = globalThis as typeof globalThis & { clockOffset: number };
  const env = { ...process.env, TEST_CLOCK_OFFSET: String(clockOffset) };
  const child = fork(path.join(__dirname, '../tour/serveHousehold.ts'), { env, execArgv: [] });
  const [url] = (await once(child, 'message')) as [string];

  async function service(method: string, route: string, body?: object, session = '') {
    const response = await realFetch(url + route, {
      method,
      headers: {
        'content-type': 'application/json',
        ...(session && { 'x-carvolin-session': session }),
      },
      body: body && JSON.stringify(body, hasten),
    });
    if (!response.ok) throw new Error(`${method} ${route} answered ${response.status}`);
    const text = await response.text();
    return text ? JSON.parse(text) : undefined;
  }

  /** By the user's address, until the household is renewed. */
  const logins = new Map<string, Promise<{ session: string }>>();

  function logIn(email: string): Promise<{ session: string }> {
    const login =
      logins.get(email) ?? service('POST', '/client-api/login', { email, password: PASSWORD });
    logins.set(email, login);
    return login;
  }

  function backstageFor(email: string | null): Backstage {
    return {
      service,
      async ask(query, variables) {
        const { session } = email ? await logIn(email) : {};
        const answer = await service('POST', '/client-api/graphql', { query, variables }, session);
        if (answer.errors) throw new Error(`The service refused ${JSON.stringify(answer.errors)}`);
        return answer.data;
      },
    };
  }

  // What users own is made at their first sign-in, and its numbers tell who came first.
  const beginWithSam = () => backstageFor('sam@example.com').ask('{ viewer { id } }');
  await beginWithSam();

  return {
    url,
    service,
    backstageFor,
    async renew() {
      logins.clear();
      child.send('renew');
      await once(child, 'message');
      await beginWithSam();
    },
    /** Which columns of which tables are another since this was last asked. */
    async findChanges(): Promise<string[]> {
      child.send('findChanges');
      return (await once(child, 'message'))[0] as string[];
    },
    /** Takes back what it has found last, behind the phone's back, or brings it back again. */
    async turnChanges(): Promise<void> {
      child.send('turnChanges');
      await once(child, 'message');
    },
    close: () => child.disconnect(),
  };
}
