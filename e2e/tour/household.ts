import { randomUUID } from 'node:crypto';
import { SAMPLE } from '../support/app.ts';
import { signInBefore } from '../support/home.ts';
import { startHousehold } from '../support/startHousehold.ts';
import type { Handset } from './handset.ts';
import type { Backstage, Visit } from './Stop.ts';

type SignedIn = Awaited<ReturnType<typeof signInBefore>>;

export type Household = Awaited<ReturnType<typeof openHousehold>>;

/** A service with sample data, whose users sign in once for all of their stops. */
export async function openHousehold(handset: Handset) {
  let served = await startHousehold();
  const users = new Map<string, Promise<SignedIn>>();

  function backstageFor(signedIn: SignedIn | undefined): Backstage {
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
    /** A stop has changed what later ones may look for. */
    isChanged: false,
    get url() {
      return served.url;
    },

    /** One phone at a time: the variants hold for the whole service until the next stop. */
    async enter({ user = SAMPLE.email, variants = {} }: Visit) {
      if (user && !users.has(user)) users.set(user, signIn(user));
      const signedIn = user ? await users.get(user) : undefined;
      const { service } = served;
      await service('DELETE', '/test');
      // The dashboard takes the dark scheme from whoever isn't offered the choice.
      const all = { 'dark-mode-device': 'on', ...variants };
      for (const [experiment, variant] of Object.entries(all)) {
        await service('POST', '/test/controls', { experiment, cohort: `${experiment}_${variant}` });
      }
      return {
        backstage: backstageFor(signedIn),
        wipe: () => handset.wipe(served.url, signedIn?.storage),
      };
    },

    /** Fresh sample data, at the same address: there the phone still has the app's files. */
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
