/*
 * Runs `resetPassword` against a replaced global `fetch`, and checks the status and the first
 * error message for each kind of reply.
 */
import { resetPassword } from './resetPassword';

/**
 * Returns a function, so that each call builds a new `Response`, whose body can be read only once.
 */
const json = (body: unknown, status: number) => async () =>
  new Response(JSON.stringify(body), { status });

const INTERNAL = 'Internal error please try again later';

test.each<[string, () => Promise<Response>, string | undefined]>([
  ['a successful request gives no error message', json({ status: 'ok' }, 200), undefined],
  [
    'a refused email gives the service’s message',
    json({ status: 'error', errors: { email: 'No' } }, 422),
    'No',
  ],
  ['a failure without a reason gives a general message', json({ message: 'Down' }, 503), INTERNAL],
  [
    'a response that is not from the service gives a general message',
    async () => new Response('<html>'),
    INTERNAL,
  ],
  [
    'a lost connection gives a message about the connection',
    () => Promise.reject(new TypeError('Network request failed')),
    'Request failed. Please check your internet connection',
  ],
])('when the user resets a password, %s', async (_, reply, message) => {
  globalThis.fetch = jest.fn(reply);
  const { status, errors } = await resetPassword({ email: 'ann@example.com' });
  // Takes the first error under any key, because the service's message is under `email` and the
  // general ones are under `login`.
  expect(Object.values(errors ?? {})[0]).toBe(message);
  expect(status === 'ok').toBe(message === undefined);
});
