import { randomUUID } from 'expo-crypto';
import { createStore } from '~/state/stores/createStore';
import type { SmallStore } from '~/state/stores/storeTypes';
import { stableDigest } from '~/utilities/digest/stableDigest';
import { getSessionLink } from './configureGraphQL';
import { isRefusal } from './isRefusal';

interface RequestKey {
  id: string;
  /** When it was last sent, in milliseconds. */
  sentAt: number;
}

export type RequestKeys = { keys: Record<string, RequestKey> };

/** Who asks for the same later means it anew, and has seen meanwhile what became of the first. */
const LIFETIME_MS = 24 * 60 * 60 * 1000;

const isAlive = ({ sentAt }: RequestKey): boolean => Date.now() - sentAt < LIFETIME_MS;

const digestOfUser = (): string => stableDigest(['user', String(getSessionLink().getUserId())]);

/** Only this user's: a log-out leaves the keys, and the next user may ask for the same. */
const digestOf = (name: string, input: object): string =>
  `${digestOfUser()} ${stableDigest([name, input])}`;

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
  return {
    /**
     * Sends `input` with a `clientMutationId` that stays the same for the same request until the
     * service has said yes or no, or a day has passed, also when the screen closes or the user logs
     * out meanwhile. `send` may raise its failure or answer it as `error`.
     *
     * With the `former` input of a form that adds one thing, a new try with other values has that
     * one's key as long as it is unanswered: the service then puts the new one in its place.
     */
    withRequestKey: async <Input extends object, Answer>(
      name: string,
      input: Input,
      send: (input: Input & { clientMutationId: string }) => Promise<Answer>,
      former?: object,
    ): Promise<Answer> => {
      const request = digestOf(name, input);
      const keep = (isKept: (key: RequestKey) => boolean) => {
        const entries = Object.entries(store.getState().keys);
        return Object.fromEntries(entries.filter(([, key]) => isKept(key)));
      };
      const open = keep(isAlive);
      const corrected = former && open[digestOf(name, former)];
      const id = open[request]?.id ?? corrected?.id ?? randomUUID();
      store.setState({ keys: { ...open, [request]: { id, sentAt: Date.now() } } });
      const release = () => store.setState({ keys: keep((key) => key.id !== id) });

      try {
        const answer = await send({ ...input, clientMutationId: id });
        const { error } = (answer ?? {}) as { error?: unknown };
        if (!error || isRefusal(error)) release();
        return answer;
      } catch (error) {
        if (isRefusal(error)) release();
        throw error;
      }
    },

    /** Whether this very request was sent before, and is still without an answer. */
    hasRequestKey: (name: string, input: object): boolean => {
      const key = store.getState().keys[digestOf(name, input)];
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
