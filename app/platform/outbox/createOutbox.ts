import { AppState } from 'react-native';
import { EventServiceError } from './EventServiceError';

const FLUSH_AFTER_MS = 1000;
/** Beyond it the oldest go: a device that stays offline must not fill its memory. */
const MOST_HELD = 1000;
/** The service takes small calls only. */
const MOST_PER_CALL = 100;
/** Browsers finish a small request even when its page is gone. */
const LARGEST_KEPT_ALIVE = 60_000;

export interface Outbox {
  send: (event: object) => void;
  /** Sends what is held now instead of a little later. */
  flush: () => Promise<void>;
}

export interface OutboxOptions {
  onError?: (error: unknown) => void;
  /** What each call carries beside its events. */
  getEnvelope?: () => Promise<object>;
}

/** One event that can't be written down must not take the others with it. */
const toJson = (event: object): string[] => {
  try {
    return [JSON.stringify(event)];
  } catch {
    return [];
  }
};

/**
 * Gathers the events for one address and sends them together, so that they cost the app little.
 * Without a connection they wait for the next ones.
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
      // What the service has read and refused, it would refuse again.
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
