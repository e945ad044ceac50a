/*
 * Sends the user's events through an outbox and passes content cards to subscribers. `userId` and
 * `signature` are shared state: an event carries the id that is set when it is sent, and the
 * server is asked for cards only when both values are present. `changeUser` and the first
 * signature each start a refresh.
 */
import { getConfig } from '~/config/getConfig';
import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import { getTestDevice } from '../testing/testDevice';
import type { ContentCard, Messaging } from './types';

const outbox = createOutbox(() => getEventsUrl('messaging'));
const cardListeners = new Set<(cards: ContentCard[]) => void>();
let userId: string | null = null;
let signature: string | null = null;

/**
 * The id and the time come after the details, so that details can't overwrite them.
 */
const send = (name: string, details: object = {}): void =>
  outbox.send({ name, ...details, userId, timestamp: Date.now() });

const setAttribute = (key: string, value: unknown): void =>
  send('Attribute Changed', { attributes: { [key]: value } });

async function fetchCards(): Promise<ContentCard[]> {
  // An empty list still reaches the listeners and replaces their cards, unlike the null of a
  // failed request.
  if (userId === null || signature === null) return [];
  const url = `${getConfig('baseUrl')}/messaging/content-cards?user=${encodeURIComponent(userId)}`;
  const response = await fetch(url, { headers: { 'x-messaging-signature': signature } });
  if (!response.ok) throw new Error(`The campaigns answered ${response.status}`);
  return (await response.json()) as ContentCard[];
}

async function refreshCards(): Promise<void> {
  // If the user changes from '7' to '8' or is forgotten while the request runs, the cards for '7'
  // are dropped.
  const askedFor = userId;
  // If the request fails, the app keeps the current cards.
  const cards = getTestDevice().contentCards ?? (await fetchCards().catch(() => null));
  if (cards && userId === askedFor) for (const listener of cardListeners) listener(cards);
}

export const messaging: Messaging = {
  async getUserId() {
    if (userId === null) throw new Error('User ID not found.');
    return userId;
  },
  changeUser(newUserId, token) {
    userId = newUserId;
    // Without a token, the previous user's signature must go, or it would be sent with the new id.
    // The next signature then counts as the first and fetches the cards.
    signature = token ?? null;
    send('User Changed');
    void refreshCards();
  },
  forgetUser() {
    userId = null;
    signature = null;
  },
  setSdkAuthenticationSignature(token) {
    // Must be read before the assignment. A renewed signature only replaces the old one and is
    // used from the next request on.
    const isFirst = signature === null;
    signature = token;
    // Requests the cards again, because earlier requests had no signature and returned none.
    if (isFirst) void refreshCards();
  },
  setEmail: (email) => setAttribute('email', email),
  setFirstName: (name) => setAttribute('first_name', name),
  setLastName: (name) => setAttribute('last_name', name),
  setCustomUserAttribute: setAttribute,
  logCustomEvent: (name, properties = {}) => send(name, { properties }),
  requestImmediateDataFlush: () => void outbox.flush(),
  getInitialUrl: async () => null,
  subscribeToContentCards(listener) {
    // A function that subscribes twice is called once per refresh, and a single unsubscribe
    // removes it.
    cardListeners.add(listener);
    return () => cardListeners.delete(listener);
  },
  requestContentCardsRefresh: () => void refreshCards(),
  logContentCardImpression: (id) => send('Content Card Impression', { id }),
  logContentCardClicked: (id) => send('Content Card Click', { id }),
  logContentCardDismissed: (id) => send('Content Card Dismissal', { id }),
  subscribeToAuthenticationErrors: () => () => {},
};
