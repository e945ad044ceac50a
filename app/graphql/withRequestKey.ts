import { randomUUID } from 'expo-crypto';
import { createStore } from '~/state/stores/createStore';
import type { SmallStore } from '~/state/stores/storeTypes';
import { stableDigest } from '~/utilities/digest/stableDigest';
import { getSessionLink } from './configureGraphQL';
import { isRefusal } from './isRefusal';
import { takeNextNumber } from './takeNextNumber';

interface RequestKey {
  id: string;
  /** When it was last sent, in milliseconds. */
  sentAt: number;
}

export type RequestKeys = { keys: Record<string, RequestKey> };

export interface Try {
  name: string;
  digest: string;
  id: string;
}

/** What a form, or one "Try Again", has sent last without hearing what became of it. A `useRef` will do. */
export interface LastTry {
  current?: Try | undefined;
}

/** Who asks for the same later means it anew, and has seen meanwhile what became of the first. */
const LIFETIME_MS = 24 * 60 * 60 * 1000;

const isAlive = ({ sentAt }: RequestKey): boolean => Date.now() - sentAt < LIFETIME_MS;

const digestOfUser = (): string => stableDigest(['user', String(getSessionLink().getUserId())]);

/** Only this user's: a log-out leaves the keys, and the next user may ask for the same. */
const ofUser = (digest: string): string => `${digestOfUser()} ${digest}`;

// In memory only: an input may hold numbers that could be found from their digest by trying.
const useRequestKeysStore = createStore<RequestKeys>(
  {
    id: 'requestKeys',
    persistToDeviceStorage: false,
    resetOnLogout: false,
    redactFromLogging: ['keys'],
  },
  () => ({ keys: {} }),
);

/** For requests whose keys need a store of their own. */
export function keepRequestKeysIn(store: SmallStore<RequestKeys>) {
  /** By key, the number of the try that has heard yes. */
  const confirmed = new Map<string, number>();

  const keep = (isKept: (key: RequestKey) => boolean) => {
    const entries = Object.entries(store.getState().keys);
    return Object.fromEntries(entries.filter(([, key]) => isKept(key)));
  };

  /**
   * Sends `input` with a `clientMutationId` that stays the same for the same request until the
   * service has said yes, or no to its only try, or a day has passed, also when the screen closes or
   * the user logs out meanwhile. `send` may raise its failure or answer it as `error`.
   *
   * With a `lastTry`, the same input is the repeat of that very try, however late. Another one has its
   * key as long as nobody knows what became of it: the service then puts the new one in its place.
   */
  async function withRequestKey<Input extends object, Answer>(
    name: string,
    input: Input,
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
    const heardYes = confirmed.get(id) ?? 0;
    // Who sent it again has heard yes since, and nobody waits for this one any more.
    if (error && heardYes > number) return new Promise(() => {});

    const isOnlyTry = known === undefined && store.getState().keys[request] === key;
    if (!error) confirmed.set(id, Math.max(number, heardYes));
    if (!error || (isRefusal(error) && isOnlyTry)) {
      lastTry.current = undefined;
      store.setState({ keys: keep((each) => each.id !== id) });
    } else if (heardYes && !isRefusal(error)) {
      // An earlier try was carried out after all. Asked once more, the service says so.
      confirmed.delete(id);
      return withRequestKey(name, input, send, lastTry);
    }
    return answer;
  }

  return {
    withRequestKey,

    /** Whether this very request was sent before, and is still without an answer. */
    hasRequestKey: (name: string, input: object): boolean => {
      const key = store.getState().keys[ofUser(stableDigest([name, input]))];
      return key !== undefined && isAlive(key);
    },

    /** For a user who deletes their account. */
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
