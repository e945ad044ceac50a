/*
 * Checks the outbox against a mocked `fetch` and fake timers: which events share a request, and
 * which return to the queue after a failure. Each test creates its own outbox and reads what was
 * sent from the recorded request bodies.
 */
import { createOutbox } from './createOutbox';

const post = jest.fn<Promise<{ ok: boolean; status: number }>, [string, { body: string }]>();

const sentBatches = () =>
  post.mock.calls.map(([, { body }]) => (JSON.parse(body) as { batch: unknown[] }).batch);

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also discards recorded calls and one-time results, so that neither reaches the next
  // test.
  post.mockReset().mockResolvedValue({ ok: true, status: 200 });
  globalThis.fetch = post as unknown as typeof fetch;
});
afterEach(() => jest.useRealTimers());

it('all waiting events are sent in one request, except those that can’t be converted to JSON', async () => {
  const outbox = createOutbox(() => 'https://events.test/x', {
    getEnvelope: async () => ({ writeKey: 'key' }),
  });
  const circular: Record<string, unknown> = {};
  // An object that contains itself makes `JSON.stringify` throw.
  circular.self = circular;
  outbox.send({ name: 'a' });
  outbox.send(circular);
  outbox.send({ name: 'b' });
  // Reaches the flush delay of 1000 ms. The async variant also lets the promises settle that
  // `post` awaits before it calls `fetch`.
  await jest.advanceTimersByTimeAsync(1000);

  expect(post).toHaveBeenCalledTimes(1);
  expect(JSON.parse(post.mock.calls[0]![1].body)).toEqual({
    writeKey: 'key',
    batch: [{ name: 'a' }, { name: 'b' }],
  });
});

it.each([
  [
    'events are sent again after a lost connection',
    () => post.mockRejectedValueOnce(new TypeError('offline')),
    ['a', 'b'],
  ],
  [
    'events are sent again after an error of the service',
    () => post.mockResolvedValueOnce({ ok: false, status: 503 }),
    ['a', 'b'],
  ],
  [
    'events that the service has rejected are not sent again',
    () => post.mockResolvedValueOnce({ ok: false, status: 400 }),
    ['b'],
  ],
])('events that could not be sent: %s', async (_case, fail, names) => {
  const onError = jest.fn();
  const outbox = createOutbox(() => 'https://events.test/x', { onError });
  // Affects only the next request, so the first flush fails and the second succeeds.
  fail();
  outbox.send({ name: 'a' });
  await outbox.flush();
  outbox.send({ name: 'b' });
  await outbox.flush();

  expect(onError).toHaveBeenCalledTimes(1);
  // Index 1 is the second request. After a 503, `a` went back to the front of the queue, which
  // gives a, b. After a 400 it was dropped, which leaves b.
  expect(sentBatches()[1]).toEqual(names.map((name) => ({ name })));
});
