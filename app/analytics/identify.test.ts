/*
 * Runs `identify` and `forgetUser` against fakes that record their calls, and replaces `fetch` to
 * capture the direct request to the event service. `identify` returns before its work is done, so
 * the tests call `settle` before they look at the recorded calls.
 */
import { attribution } from '~/platform/attribution/attribution.fake';
import { pipelineClient } from '~/platform/eventPipeline/eventPipeline.fake';
import { messaging } from '~/platform/messaging/messaging.fake';
import { forgetUser } from './forgetUser';
import { identify, type Identity } from './identify';

const post = jest.fn(async (_url: string, _init: { body: string }) => ({ ok: true }));

beforeEach(() => {
  for (const kit of [attribution, pipelineClient, messaging]) kit.reset();
  post.mockClear();
  globalThis.fetch = post as unknown as typeof fetch;
});

/**
 * `setImmediate` fires after the promise callbacks that are already queued, and those they queue
 * in turn.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/**
 * The extra spaces check that the name is trimmed and split at any run of spaces.
 */
const ADA: Identity = {
  name: ' Ada  King Lovelace',
  email: 'ada@velmor.test',
  brazeWebToken: 'proof',
};

it.each<[string, string | null, Identity, [string, unknown[]][]]>([
  ['replaces another user', '1', {}, [['changeUser', ['7', undefined]]]],
  [
    'sets a new user with email and names',
    null,
    ADA,
    [
      ['changeUser', ['7', 'proof']],
      ['setEmail', ['ada@velmor.test']],
      ['setFirstName', ['Ada']],
      ['setLastName', ['King Lovelace']],
    ],
  ],
  [
    'renews the signature of the same user',
    '7',
    { brazeWebToken: 'new' },
    [['setSdkAuthenticationSignature', ['new']]],
  ],
])('`identify` %s in the messaging service', async (_case, before, identity, expected) => {
  if (before !== null) messaging.changeUser(before);
  // Drops the call that only prepared the case.
  messaging.calls.length = 0;
  identify(7, identity);
  await settle();
  // Skips the first call, in which `identify` asks for the current user.
  expect(messaging.calls.slice(1).map(({ method, args }) => [method, args])).toEqual(expected);
});

it('only the messaging service receives the proof of the user’s identity', async () => {
  identify(7, ADA);
  await settle();
  const elsewhere = [attribution.calls, pipelineClient.calls, post.mock.calls];
  // Shows that the recordings do contain the user's data. Without this, the next check would also
  // pass if nothing had been recorded.
  expect(JSON.stringify(elsewhere)).toContain('ada@velmor.test');
  expect(JSON.stringify(elsewhere)).not.toContain('proof');
});

it('logging out removes the user from the messaging and analytics services', async () => {
  identify(7, ADA);
  await settle();
  forgetUser();
  // This is the message that `identify` takes to mean that no user is set.
  await expect(messaging.getUserId()).rejects.toThrow('User ID not found.');
  expect(pipelineClient.calls.at(-1)?.method).toBe('forgetUser');
});

it('`identify` links the user to the anonymous id of earlier events once that id is available', async () => {
  let becomeReady = (): void => {};
  // Imitates a client that is not ready yet. The listener is kept in `becomeReady`, so the test
  // decides when the anonymous id appears.
  const isReady = {
    value: false,
    onChange: (listener: (isReady: boolean) => void) => {
      becomeReady = () => {
        isReady.value = true;
        listener(true);
      };
      return () => {};
    },
  };
  const getUserInfo = () => ({ anonymousId: isReady.value ? 'visitor' : null, userId: null });
  pipelineClient.script({ isReady, getUserInfo });
  identify(7);
  await settle();
  // The request needs the anonymous id, so nothing may be sent before the client is ready.
  expect(post).not.toHaveBeenCalled();
  becomeReady();
  await settle();
  expect(JSON.parse(post.mock.calls[0]![1].body)).toMatchObject({ anonymousId: 'visitor' });
});
