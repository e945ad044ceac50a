import { AppState } from 'react-native';
import { EventServiceError } from './EventServiceError';

const FLUSH_AFTER_MS = 1000;
/**
 * The largest number of waiting events. Above it, the oldest are dropped, so that a device that
 * stays offline does not fill its memory.
 */
const MOST_HELD = 1000;
/** The largest number of events in one request, because the service accepts only small requests. */
const MOST_PER_CALL = 100;
/**
 * The largest request, in characters, that browsers still finish after the user has closed the
 * page.
 */
const LARGEST_KEPT_ALIVE = 60_000;

export interface Outbox {
  send: (event: object) => void;
  /** Sends the waiting events immediately. */
  flush: () => Promise<void>;
}

export interface OutboxOptions {
  onError?: (error: unknown) => void;
  /** Returns the fields that each request contains besides its events. */
  getEnvelope?: () => Promise<object>;
}

/** Skips an event that can't be converted to JSON, so that the others are still sent. */
const toJson = (event: object): string[] => {
  try {
    return [JSON.stringify(event)];
  } catch {
    return [];
  }
};

/**
 * Collects the events for one address and sends them together, to save resources. Without a
 * connection, they wait and are sent with later events.
 */
export function createOutbox(
  getUrl: () => string,
  { onError, getEnvelope }: OutboxOptions = {},
): Outbox {
  let held: object[] = [];
  let timer: ReturnType<typeof setTimeout> | null = null;

  const post = async (batch: object[]) => {
    const envelope = JSON.stringify((await getEnvelope?.()) ?? {}).slice(1, -1);
    const events = `"batch":[${batch.flatMap(toJson).join(',')}]`;
    const body = `{${[envelope, events].filter(Boolean).join(',')}}`;
    const { ok, status } = await fetch(getUrl(), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body,
      keepalive: body.length < LARGEST_KEPT_ALIVE,
    });
    if (!ok) throw new EventServiceError(status);
  };

  const flush = async () => {
    if (timer) clearTimeout(timer);
    timer = null;
    if (held.length === 0) return;
    const batch = held.splice(0, MOST_PER_CALL);
    try {
      await post(batch);
      if (batch.length === MOST_PER_CALL) await flush();
    } catch (error) {
      // Drops events that the service has rejected, because it would reject them again.
      const isRefused = error instanceof EventServiceError && error.statusCode < 500;
      if (!isRefused) held = [...batch, ...held].slice(-MOST_HELD);
      onError?.(error);
    }
  };

  AppState.addEventListener('change', (state) => {
    if (state !== 'active') void flush();
  });

  return {
    send(event) {
      held.push(event);
      if (held.length > MOST_HELD) held.shift();
      timer ??= setTimeout(() => void flush(), FLUSH_AFTER_MS);
    },
    flush,
  };
}
