/*
 * Creates the client that turns calls such as `track` into complete events and sends them through
 * an outbox. A call first becomes a function that runs at once if the identity is known, and
 * otherwise waits in `early` until `load` has read it from storage. When it runs, it adds the
 * identity and the context, passes the event through the plugins in the order they were added, and
 * gives what is left to the outbox. Failures in storage, plugins and the network go to the
 * configured error handler instead of the caller.
 */
import { AppState } from 'react-native';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { createId } from '../outbox/createId';
import { createOutbox } from '../outbox/createOutbox';
import { EventServiceError } from '../outbox/EventServiceError';
import { PipelineError } from './PipelineError';
import type {
  PipelineClient,
  PipelineConfiguration,
  PipelineContext,
  PipelineEvent,
  PipelinePlugin,
} from './types';

const STORAGE_KEY = 'event-pipeline';

interface Identity {
  anonymousId: string;
  userId: string | null;
}

/**
 * Only an `EventServiceError` carries an HTTP status. For other failures, such as a lost
 * connection, `statusCode` stays undefined.
 */
const toPipelineError = (error: unknown): PipelineError =>
  new PipelineError('network', error instanceof Error ? error.message : String(error), {
    cause: error,
    statusCode: error instanceof EventServiceError ? error.statusCode : undefined,
  });

/**
 * Fetches the services to which events can be forwarded. The entries in `defaultIntegrations` are
 * added, and replace fetched entries of the same name.
 */
async function fetchIntegrations({
  settingsProxy,
  writeKey,
  defaultIntegrations,
}: PipelineConfiguration) {
  const response = await fetch(`${settingsProxy}/projects/${writeKey}/settings`);
  // `fetch` resolves even for a status such as 500, so without this check an error page would be
  // read as settings.
  if (!response.ok) throw new EventServiceError(response.status);
  const { integrations = {} } = (await response.json()) as { integrations?: object };
  // Only the names of the fetched entries count. Fetched entries A and B with the default `{ B:
  // false }` give `{ A: true, B: false }`.
  const known = Object.keys(integrations).map((name): [string, boolean] => [name, true]);
  return { ...Object.fromEntries(known), ...defaultIntegrations };
}

export function createPipelineClient(configuration: PipelineConfiguration): PipelineClient {
  const { errorHandler, defaultIntegrations } = configuration;
  const plugins: PipelinePlugin[] = [];
  const readyListeners = new Set<(isReady: boolean) => void>();
  // Null means that storage has not been read yet. `load` sets it once, and it is never null
  // again, so it also serves as the ready state.
  let identity: Identity | null = null;
  /**
   * Events and identity changes that wait until the stored identity has been read. They keep their
   * order, so that each event gets the right user.
   */
  let early: (() => void)[] = [];
  // Holds the promise rather than its result, so that envelopes requested at the same time share
  // one fetch.
  let integrations: Promise<Record<string, boolean>> | null = null;
  let context: PipelineContext = {
    app: { name: 'Velmor Money', version: deviceInfo.appVersion, build: deviceInfo.buildNumber },
    device: {
      id: configuration.collectDeviceId ? deviceInfo.uniqueId : undefined,
      manufacturer: deviceInfo.manufacturer,
      model: deviceInfo.modelName,
      type: deviceInfo.platform,
    },
    os: { name: 'Android', version: deviceInfo.systemVersion },
  };

  const outbox = createOutbox(() => `${configuration.eventProxy}/b`, {
    onError: (error) => errorHandler(toPipelineError(error)),
    async getEnvelope() {
      integrations ??= fetchIntegrations(configuration);
      const known = await integrations.catch((error: unknown) => {
        // Clearing the failed promise lets the next envelope try again. This one goes out with the
        // defaults.
        integrations = null;
        errorHandler(toPipelineError(error));
        return defaultIntegrations;
      });
      return { writeKey: configuration.writeKey, integrations: known };
    },
  });

  const save = () => {
    keyValueStorage
      .setItem(STORAGE_KEY, JSON.stringify(identity))
      .catch((cause: unknown) =>
        errorHandler(new PipelineError('storage', 'The identity could not be kept', { cause })),
      );
  };

  // The order matters: the waiting functions do nothing without an identity, so it is set first.
  // Listeners are told last, so that whatever they send comes after the earlier events.
  const load = async () => {
    let stored: Identity | null = null;
    try {
      stored = JSON.parse(
        (await keyValueStorage.getItem(STORAGE_KEY)) ?? 'null',
      ) as Identity | null;
    } catch (cause) {
      errorHandler(new PipelineError('storage', 'The identity could not be read', { cause }));
    }
    identity = stored?.anonymousId ? stored : { anonymousId: createId(), userId: null };
    // Without this, a visitor who sends events but never signs in would get a new anonymous id at
    // each launch.
    if (!stored) save();
    for (const send of early) send();
    early = [];
    for (const listener of readyListeners) listener(true);
  };

  const passThroughPlugins = (event: PipelineEvent): PipelineEvent | null => {
    let passed: PipelineEvent | null = event;
    for (const plugin of plugins) {
      if (!passed) return null;
      try {
        if (plugin.execute) passed = plugin.execute(passed);
      } catch (cause) {
        // When a plugin throws, `passed` keeps its previous value, so the next plugin still
        // receives the event.
        errorHandler(new PipelineError('plugin', `The plugin "${plugin.key}" failed`, { cause }));
      }
    }
    return passed;
  };

  const emit = (details: Pick<PipelineEvent, 'type'> & Partial<PipelineEvent>) => {
    // Taken now and not inside `send`, so that an event that waits for storage keeps the time at
    // which it happened.
    const timestamp = new Date().toISOString();
    const send = () => {
      if (!identity) return;
      const event = passThroughPlugins({
        ...details,
        anonymousId: identity.anonymousId,
        userId: identity.userId ?? undefined,
        messageId: createId(),
        timestamp,
        context,
      });
      if (event) outbox.send(event);
    };
    if (identity) send();
    else early.push(send);
  };

  /**
   * Changes the identity. Until the stored identity has been read, the change waits in the same
   * queue as the events.
   */
  const changeIdentity = (change: (current: Identity) => Identity) => {
    const run = () => {
      if (!identity) return;
      // Reads the identity when the change runs, so that several waiting changes build on each
      // other.
      identity = change(identity);
      save();
    };
    if (identity) run();
    else early.push(run);
  };

  const client: PipelineClient = {
    isReady: {
      get value() {
        return identity !== null;
      },
      // Listeners are called once, when loading ends. One that is added later is not called, so
      // check `value` first.
      onChange(listener) {
        readyListeners.add(listener);
        return () => readyListeners.delete(listener);
      },
    },
    add(plugin) {
      plugins.push(plugin);
      plugin.configure?.(client);
    },
    track: (event, properties = {}) => emit({ type: 'track', event, properties }),
    screen: (name, properties = {}) => emit({ type: 'screen', name, properties }),
    identify(userId, traits = {}) {
      // Keeps the anonymous id when a user signs in. The change comes before the event, so that
      // the event already carries the new user id.
      changeIdentity((current) => (current.userId === userId ? current : { ...current, userId }));
      emit({ type: 'identify', traits });
    },
    setUserTraits: (userId, traits) => client.identify(userId, traits),
    getUserInfo: () => identity ?? { anonymousId: null, userId: null },
    updateContext(added) {
      // Only `device` is merged field by field, so adding an `advertisingId` keeps the model.
      // Other keys, such as `os`, are replaced as a whole.
      context = { ...context, ...added, device: { ...context.device, ...added.device } };
    },
    forgetUser: () => changeIdentity(() => ({ anonymousId: createId(), userId: null })),
    flush: outbox.flush,
  };

  if (configuration.trackAppLifecycleEvents) {
    client.track('Application Opened', { from_background: false });
    let last = AppState.currentState;
    AppState.addEventListener('change', (state) => {
      // Compares with the previous state, because the app can also become active from "inactive",
      // which does not count as opening it.
      if (state === 'active' && last === 'background') {
        client.track('Application Opened', { from_background: true });
      }
      if (state === 'background') client.track('Application Backgrounded');
      last = state;
    });
  }
  // Waits for storage first, so plugins added right after creation also see the events that queued
  // up until then.
  void load();
  return client;
}
