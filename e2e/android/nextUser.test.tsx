/*
 * Checks that GraphQL responses held back for one user neither change the routes nor show that
 * user's first name after another user has signed in. Each case walks part of a user's way, holds
 * the responses from its last step on, changes the user and only then releases them.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { screen } from '@testing-library/react-native/pure';
import type { Step } from '../tour/Stop.ts';
import { openHousehold, PASSWORD, urlOf, type Household } from './household.ts';
import { openPhone } from './phone.tsx';

let household: Household;
let phone: ReturnType<typeof openPhone>;
/** While this is set, the app receives no GraphQL responses. */
let silence: Promise<void> | undefined;
let speakAgain = (): void => {};

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
  // Wraps the `fetch` that `openPhone` has installed, so this must come after that call. The phone
  // stops counting a request as pending before the hold begins, so `settle` can finish during a
  // silence.
  const { fetch } = globalThis;
  globalThis.fetch = async (address, options) => {
    const hasEnded = urlOf(address).endsWith('/graphql') ? silence : undefined;
    const answer = await fetch(address, options);
    await hasEnded;
    return answer;
  };
});
// Also releases the responses if a test fails early. A `silence` that is still set then delays
// nothing, because its promise is resolved.
afterEach(() => speakAgain());
afterAll(async () => {
  await phone.stop();
  household.close();
});

async function changeUser(email: string): Promise<void> {
  const { endSession } = await import('~/state/slices/session/endSession');
  const { loginEmail } = await import('~/state/slices/session/loginEmail');
  endSession('logout');
  await phone.settle(() => !phone.routes().includes('AppModal_Main'));
  await loginEmail({ email, password: PASSWORD });
  await phone.settle(() => screen.queryByText('Customize My Dashboard'));
}

const WAYS: Record<string, Step[]> = {
  former: [{ press: 'Relink Account(s)' }, { press: 'Relink Account' }, { press: 'Skip' }],
  sam: [
    { link: '/dashboard/transactions' },
    { link: '/dashboard/creditReport' },
    { link: '/link/budgets' },
  ],
};

test.each(
  Object.entries(WAYS).flatMap(([user, steps]) =>
    ['signs in', ...steps].map((_, last) => [user, last] as const),
  ),
)(
  'responses for %s@example.com that arrive after the next user signs in are not shown (step %i)',
  async (user, last) => {
    await household.renew();
    const email = `${user}@example.com`;
    const { viewer } = await household.serviceFor(email).ask('{ viewer { name } }');
    const steps = WAYS[user]!.map((step) => () => phone.take(step));
    // Index 0 is the sign-in. With `last` = 2, the start and two steps run, and responses are held
    // from the second step on.
    for (const [at, go] of [() => phone.start(email), ...steps].slice(0, last + 1).entries()) {
      if (at === last) silence = new Promise((resolve) => (speakAgain = resolve));
      // A step that waits for a held-back response may never finish, so it gets three seconds.
      await Promise.race([go(), ...(at === last ? [sleep(3000)] : [])]);
      await phone.settle();
    }

    // Lets the next user's requests through. Earlier ones still wait, because each took the old
    // promise when it was sent.
    silence = undefined;
    await changeUser('new@example.com');
    const routes = phone.routes();
    speakAgain();
    await phone.settle();
    expect(phone.routes()).toEqual(routes);
    expect(screen.queryAllByText(new RegExp(viewer.name.split(' ')[0]))).toEqual([]);
    await phone.stop();
  },
  300_000,
);
