import { randomUUID } from 'node:crypto';
import { SAMPLE } from '../support/app.ts';
import { signInBefore } from '../support/home.ts';
import { startHousehold } from '../support/startHousehold.ts';
import type { Handset } from './handset.ts';
import type { ServiceAccess, Visit } from './Stop.ts';

type SignedIn = Awaited<ReturnType<typeof signInBefore>>;

export type Household = Awaited<ReturnType<typeof openHousehold>>;

/**
 * Starts a service with sample data for the tour. All visits as the same user share one sign-in.
 */
export async function openHousehold(handset: Handset) {
  let served = await startHousehold();
  const users = new Map<string, Promise<SignedIn>>();

  function serviceFor(signedIn: SignedIn | undefined): ServiceAccess {
    return {
      service: served.service,
      async ask(query, variables) {
        const response = await fetch(new URL('/client-api/graphql', served.url), {
          method: 'POST',
          headers: {
            'content-type': 'application/json',
            'x-carvolin-session': signedIn?.sessionId ?? '',
          },
          body: JSON.stringify({ query, variables }),
        });
        const { data, errors } = (await response.json()) as { data: unknown; errors?: unknown };
        if (errors) throw new Error(`The service refused ${query}: ${JSON.stringify(errors)}`);
        return data;
      },
    };
  }

  const signIn = (email: string) => signInBefore(served.url, randomUUID(), { ...SAMPLE, email });

  const household = {
    handset,
    /** Whether a visit has changed data that later visits may need. */
    isChanged: false,
    get url() {
      return served.url;
    },

    /**
     * Prepares the service for one visit of the tour. Experiment variants apply to the whole
     * service, so only one phone can use it at a time.
     */
    async enter({ user = SAMPLE.email, variants = {} }: Visit) {
      if (user && !users.has(user)) users.set(user, signIn(user));
      const signedIn = user ? await users.get(user) : undefined;
      const { service } = served;
      await service('DELETE', '/test');
      // Without this option, the dashboard turns dark mode off.
      const all = { 'dark-mode-device': 'on', ...variants };
      for (const [experiment, variant] of Object.entries(all)) {
        await service('POST', '/test/controls', { experiment, cohort: `${experiment}_${variant}` });
      }
      return {
        backstage: serviceFor(signedIn),
        wipe: () => handset.wipe(served.url, signedIn?.storage),
      };
    },

    /**
     * Restarts the service with fresh sample data. Keeps the address, because the phone has cached
     * the app's files for this address.
     */
    async renew(): Promise<void> {
      await handset.letGo();
      await served.close();
      served = await startHousehold(served.url);
      users.clear();
      household.isChanged = false;
    },

    close: () => served.close(),
  };
  return household;
}
