/*
 * Checks how the client assigns events to users and how it copes with failures. Both tests run the
 * real client against fake storage, and a plugin added last records each event just before it
 * would reach the outbox.
 */
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { createPipelineClient } from './createPipelineClient';
import type { PipelineEvent, PipelinePlugin } from './types';

const errorHandler = jest.fn();

function createClient(...plugins: PipelinePlugin[]) {
  const events: PipelineEvent[] = [];
  const client = createPipelineClient({
    eventProxy: 'https://events.test/v1',
    settingsProxy: 'https://events.test/v1',
    writeKey: 'key',
    debug: false,
    trackAppLifecycleEvents: false,
    collectDeviceId: true,
    defaultIntegrations: {},
    errorHandler,
  });
  for (const plugin of plugins) client.add(plugin);
  client.add({
    key: 'collector',
    // Returning null drops the event after it is recorded, so nothing is passed to the outbox.
    execute(event) {
      events.push(event);
      return null;
    },
  });
  // The client runs its waiting events before it calls these listeners, so once this resolves, the
  // early events are already in the list.
  const ready = client.isReady.value
    ? Promise.resolve()
    : new Promise<void>((resolve) => client.isReady.onChange(() => resolve()));
  return { client, events, ready };
}

beforeEach(() => {
  keyValueStorage.reset();
  errorHandler.mockReset();
});

it('an event belongs to the user who was signed in when it happened, even before the client is ready', async () => {
  await keyValueStorage.setItem(
    'event-pipeline',
    JSON.stringify({ anonymousId: 'visitor', userId: null }),
  );
  const { client, events, ready } = createClient();
  client.track('before');
  client.identify('7', { name: 'Ada' });
  // These three calls only queue up, because the stored identity has not been read yet. The first
  // one must keep the stored visitor, although user 7 signs in before it is sent.
  client.track('signed in');
  await ready;
  client.forgetUser();
  client.track('after');

  expect(events.map(({ event, type, userId }) => [event ?? type, userId])).toEqual([
    ['before', undefined],
    ['identify', '7'],
    ['signed in', '7'],
    ['after', undefined],
  ]);
  expect(events[0]!.anonymousId).toBe('visitor');
  expect(events[3]!.anonymousId).not.toBe('visitor');
  expect(await keyValueStorage.getItem('event-pipeline')).not.toContain('visitor');
});

it('the client sends events even if a plugin fails and the stored identity is unreadable', async () => {
  keyValueStorage.script({ getItem: async () => 'not json' });
  const broken: PipelinePlugin = {
    key: 'broken',
    execute() {
      throw new Error('no');
    },
  };
  // The broken plugin comes before the collector, so the recorded event proves that a failure does
  // not stop the chain.
  const { client, events, ready } = createClient(broken);
  await ready;
  client.track('still there');

  expect(events).toMatchObject([{ event: 'still there', anonymousId: expect.any(String) }]);
  expect(errorHandler.mock.calls.map(([error]: [{ type: string }]) => error.type)).toEqual([
    'storage',
    'plugin',
  ]);
});
