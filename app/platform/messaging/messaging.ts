import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import { getTestDevice } from '../testing/testDevice';
import type { ContentCard, Messaging } from './types';

const outbox = createOutbox(() => getEventsUrl('messaging'));
const cardListeners = new Set<(cards: ContentCard[]) => void>();
let userId: string | null = null;

const send = (name: string, details: object = {}): void =>
  outbox.send({ name, ...details, userId, timestamp: Date.now() });

const setAttribute = (key: string, value: unknown): void =>
  send('Attribute Changed', { attributes: { [key]: value } });

/** No campaign reaches this build: the only cards are those of the test device. */
export const messaging: Messaging = {
  async getUserId() {
    if (userId === null) throw new Error('User ID not found.');
    return userId;
  },
  changeUser(newUserId) {
    userId = newUserId;
    send('User Changed');
  },
  forgetUser() {
    userId = null;
  },
  setSdkAuthenticationSignature() {},
  setEmail: (email) => setAttribute('email', email),
  setFirstName: (name) => setAttribute('first_name', name),
  setLastName: (name) => setAttribute('last_name', name),
  setCustomUserAttribute: setAttribute,
  logCustomEvent: (name, properties = {}) => send(name, { properties }),
  requestImmediateDataFlush: () => void outbox.flush(),
  getInitialUrl: async () => null,
  subscribeToContentCards(listener) {
    cardListeners.add(listener);
    return () => cardListeners.delete(listener);
  },
  requestContentCardsRefresh() {
    const cards = getTestDevice().contentCards ?? [];
    for (const listener of cardListeners) listener(cards);
  },
  logContentCardImpression: (id) => send('Content Card Impression', { id }),
  logContentCardClicked: (id) => send('Content Card Click', { id }),
  logContentCardDismissed: (id) => send('Content Card Dismissal', { id }),
  subscribeToAuthenticationErrors: () => () => {},
};
