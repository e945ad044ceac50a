import { SAMPLE, startHousehold } from '../support/app.ts';
import { enterEmail, enterPassword } from '../support/signIn.ts';
import type { Handset, Kept } from './handset.ts';
import type { Backstage, Visit } from './Stop.ts';

interface SignedIn {
  kept: Kept;
  session: string;
}

const STORE = 'velmor-money/cv-redux-store';

/** The list of transactions teaches its gestures when it gets to it, under the finger too. */
function skipLesson({ items }: Kept): void {
  const state = JSON.parse(items[STORE]!) as { dismissables: object };
  Object.assign(state.dismissables, { swipeEditTooltip: true });
  items[STORE] = JSON.stringify(state);
}

const sessionIn = ({ items }: Kept): string | undefined =>
  /sessionId\\?":\\?"([^"\\]+)/.exec(JSON.stringify(Object.values(items)))?.[1];

export type Household = Awaited<ReturnType<typeof openHousehold>>;

/**
 * A service with fresh sample data, whose users sign in once for all of their stops. At the address
 * of an earlier one, the phone still has the app's files.
 */
export async function openHousehold(handset: Handset, earlier?: { url: string }) {
  const { page, wipe, copy } = handset;
  const { url, service, close } = await startHousehold(earlier?.url);
  const users = new Map<string, Promise<SignedIn>>();

  async function signInByHand(email: string): Promise<Kept> {
    await wipe(url);
    const device = await page.addInitScript(() =>
      Object.assign(globalThis, { testDevice: { push: { permission: 'granted' } } }),
    );
    await page.goto(url);
    await enterEmail(page, email);
    await enterPassword(page, SAMPLE.password);
    // The session has to be on the device before the device is copied.
    await page.waitForFunction(() =>
      Object.values(localStorage).some((value) => /sessionId\\?":\\?"/.test(String(value))),
    );
    const kept = await copy();
    skipLesson(kept);
    await device.dispose();
    return kept;
  }

  /** The phone that a user has signed in on by hand is later only told the new household's session. */
  async function signIn(email: string): Promise<SignedIn> {
    const kept = handset.signedIn.get(email) ?? (await signInByHand(email));
    handset.signedIn.set(email, kept);
    const { session } = await service<SignedIn>('POST', '/client-api/login', { ...SAMPLE, email });
    const items = Object.entries(kept.items).map(([key, value]) => [
      key,
      value.replaceAll(sessionIn(kept)!, session),
    ]);
    return { kept: { ...kept, items: Object.fromEntries(items) }, session };
  }

  function backstageFor(signedIn: SignedIn | undefined): Backstage {
    return {
      service,
      async ask(query, variables) {
        const response = await fetch(new URL('/client-api/graphql', url), {
          method: 'POST',
          headers: {
            'content-type': 'application/json',
            'x-carvolin-session': signedIn?.session ?? '',
          },
          body: JSON.stringify({ query, variables }),
        });
        const { data, errors } = (await response.json()) as { data: unknown; errors?: unknown };
        if (errors) throw new Error(`The service refused ${query}: ${JSON.stringify(errors)}`);
        return data;
      },
    };
  }

  /** One phone at a time: the variants hold for the whole service until the next stop. */
  async function enter({ user = SAMPLE.email, variants = {} }: Visit) {
    if (user && !users.has(user)) users.set(user, signIn(user));
    const signedIn = user ? await users.get(user) : undefined;
    await service('DELETE', '/test');
    // The dashboard takes the dark scheme from whoever isn't offered the choice.
    const all = { 'dark-mode-device': 'on', ...variants };
    for (const [experiment, variant] of Object.entries(all)) {
      await service('POST', '/test/controls', { experiment, cohort: `${experiment}_${variant}` });
    }
    return {
      backstage: backstageFor(signedIn),
      wipe: () => handset.wipe(url, signedIn?.kept),
    };
  }

  return { url, handset, enter, close };
}
