import { randomUUID } from 'expo-crypto';
import { createStore } from '~/state/stores/createStore';
import type { SmallStore } from '~/state/stores/storeTypes';
import { stableDigest } from '~/utilities/digest/stableDigest';
import { getSessionLink } from './configureGraphQL';
import { isRefusal } from './isRefusal';
import { takeNextNumber } from './takeNextNumber';

interface RequestKey {
  id: string;
  /** When the request was last sent, in milliseconds since the epoch. */
  sentAt: number;
}

export type RequestKeys = { keys: Record<string, RequestKey> };

export interface Try {
  name: string;
  digest: string;
  id: string;
}

/**
 * The latest request of a form or a "Try Again" button, while its outcome is unknown. Pass the same
 * object to `withRequestKey` for each try.
 */
export interface LastTry {
  current?: Try | undefined;
}

/**
 * After this time, a request with the same values counts as a new one, not as another try. By then,
 * the user has seen whether the first one was carried out.
 */
const LIFETIME_MS = 24 * 60 * 60 * 1000;

const isAlive = ({ sentAt }: RequestKey): boolean => Date.now() - sentAt < LIFETIME_MS;

const digestOfUser = (): string => stableDigest(['user', String(getSessionLink().getUserId())]);

/** Adds the user to a request's digest, so that another user's equal request gets its own key. */
const ofUser = (digest: string): string => `${digestOfUser()} ${digest}`;

// Keeps the keys in memory only, because each is stored with a digest of its request. From a digest
// on the device, somebody could guess short values in the request, such as a confirmation code.
const useRequestKeysStore = createStore<RequestKeys>(
  {
    id: 'requestKeys',
    persistToDeviceStorage: false,
    resetOnLogout: false,
    redactFromLogging: ['keys'],
  },
  () => ({ keys: {} }),
);

/**
 * Creates `withRequestKey` and its related functions. They keep their request keys in `store`,
 * which may survive a restart of the app.
 */
export function keepRequestKeysIn(store: SmallStore<RequestKeys>) {
  /**
   * For each request key, the number of the last try that succeeded. Tries are numbered in the
   * order in which they were sent.
   */
  const confirmed = new Map<string, number>();

  const keep = (isKept: (key: RequestKey) => boolean) => {
    const entries = Object.entries(store.getState().keys);
    return Object.fromEntries(entries.filter(([, key]) => isKept(key)));
  };

  /**
   * Sends `input` with an idempotency key, `clientMutationId`. After a lost response, the next try
   * uses the same key, so the service carries out the request only once. Pass `lastTry` if the user
   * can change the input between tries.
   */
  async function withRequestKey<Input extends object, Answer>(
    name: string,
    input: Input,
    /**
     * If the request fails, `send` may throw the error, or return an object that contains it as
     * `error`.
     */
    send: (input: Input & { clientMutationId: string }) => Promise<Answer>,
    lastTry: LastTry = {},
  ): Promise<Answer> {
    const digest = stableDigest([name, input]);
    const request = ofUser(digest);
    const open = keep(isAlive);
    const last = lastTry.current?.name === name ? lastTry.current : undefined;
    const corrected = last && !confirmed.has(last.id) ? last.id : undefined;
    const known = last?.digest === digest ? last.id : (open[request]?.id ?? corrected);
    const id = known ?? randomUUID();
    const key = { id, sentAt: Date.now() };
    const number = takeNextNumber();
    lastTry.current = { name, digest, id };
    store.setState({ keys: { ...open, [request]: key } });

    const answer = send({ ...input, clientMutationId: id });
    const error = await answer.then(
      (given) => (given as { error?: unknown } | undefined)?.error,
      (raised: unknown) => raised,
    );
    const lastSuccess = confirmed.get(id) ?? 0;
    // Returns a promise that never settles, because a later try has already succeeded. Otherwise,
    // the user would see an error for the earlier try.
    if (error && lastSuccess > number) return new Promise(() => {});

    const isOnlyTry = known === undefined && store.getState().keys[request] === key;
    if (!error) confirmed.set(id, Math.max(number, lastSuccess));
    if (!error || (isRefusal(error) && isOnlyTry)) {
      lastTry.current = undefined;
      store.setState({ keys: keep((each) => each.id !== id) });
    } else if (lastSuccess && !isRefusal(error)) {
      // The current try failed, but an earlier one succeeded. Sends the request once more, because
      // the service returns the result of the successful try.
      confirmed.delete(id);
      return withRequestKey(name, input, send, lastTry);
    }
    return answer;
  }

  return {
    withRequestKey,

    /** Whether the same request was sent before and its outcome is still unknown. */
    hasRequestKey: (name: string, input: object): boolean => {
      const key = store.getState().keys[ofUser(stableDigest([name, input]))];
      return key !== undefined && isAlive(key);
    },

    /** Deletes the keys of a user who deletes their account. */
    forgetRequestKeys: (): void => {
      const owner = digestOfUser();
      store.setState(({ keys }) => {
        const others = Object.entries(keys).filter(([request]) => !request.startsWith(owner));
        return { keys: Object.fromEntries(others) };
      });
    },
  };
}

export const { withRequestKey, hasRequestKey, forgetRequestKeys } =
  keepRequestKeysIn(useRequestKeysStore);
