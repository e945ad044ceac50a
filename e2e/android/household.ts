import { fork } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { runInThisContext } from 'node:vm';
import type { ServiceAccess } from '../tour/Stop.ts';

/** Node's own `fetch`, because the test runner replaces the global one with a stub. */
export const realFetch = runInThisContext('fetch') as typeof fetch;

export const urlOf = (address: RequestInfo | URL): string =>
  typeof address === 'object' && 'url' in address ? address.url : String(address);

export const PASSWORD = 'household';

const MOST_DELAY_MS = 5000;

/**
 * Limits each delay to 5 seconds. Longer delays are only useful for tests that take a screenshot of
 * a loading page.
 */
const hasten = (name: string, value: unknown): unknown =>
  name === 'delayMs' ? Math.min(Number(value), MOST_DELAY_MS) : value;

export type Household = Awaited<ReturnType<typeof openHousehold>>;

/** Starts the real service with its sample data, in a process of its own. */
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

  /** The session of each user who has signed in, by email address. */
  const logins = new Map<string, Promise<{ session: string }>>();

  function logIn(email: string): Promise<{ session: string }> {
    const login =
      logins.get(email) ?? service('POST', '/client-api/login', { email, password: PASSWORD });
    logins.set(email, login);
    return login;
  }

  function serviceFor(email: string | null): ServiceAccess {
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

  // The service numbers the users' data in the order of their first sign-ins. Sam always signs in
  // first, so Sam's ids stay the same.
  const beginWithSam = () => serviceFor('sam@example.com').ask('{ viewer { id } }');
  await beginWithSam();

  return {
    url,
    service,
    serviceFor,
    async renew() {
      logins.clear();
      child.send('renew');
      await once(child, 'message');
      await beginWithSam();
    },
    /**
     * Returns the columns that have changed since the last call, such as `tags.name`. Added or
     * deleted rows appear as `more tags` or `less tags`.
     */
    async findChanges(): Promise<string[]> {
      child.send('findChanges');
      return (await once(child, 'message'))[0] as string[];
    },
    /**
     * Reverts the changes that `findChanges` found last, as if another phone had saved the old
     * values. The next call of `toggleChanges` makes the changes again.
     */
    async toggleChanges(): Promise<void> {
      child.send('turnChanges');
      await once(child, 'message');
    },
    close: () => child.disconnect(),
  };
}
