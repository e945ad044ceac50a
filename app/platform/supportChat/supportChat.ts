/*
 * Turns chat actions into events for an outbox, and shows a dialog where a chat screen would open.
 * The login and logout methods send nothing. They only change the module's `userId`, which `send`
 * adds to each event, so log in before sending events that must carry the user's id.
 */
import { showKitDialog } from '../kitWindow/showKitDialog';
import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import type { SupportChat } from './types';

const outbox = createOutbox(() => getEventsUrl('support-chat'));
let userId: string | null = null;

/**
 * `userId` and `timestamp` follow the spread, so `details` can't replace them.
 */
const send = (name: string, details: object = {}): void =>
  outbox.send({ name, ...details, userId, timestamp: Date.now() });

function open(name: string, details?: object): void {
  send(name, details);
  void showKitDialog({
    title: 'Support chat',
    message: 'Support chat isn’t available in this version of the app.',
    confirmLabel: 'OK',
  });
}

export const supportChat: SupportChat = {
  present: () => open('Messenger Opened'),
  presentMessageComposer: (initialMessage) => open('Composer Opened', { initialMessage }),
  presentContent: (content) => open('Content Opened', { content }),
  async loginUnidentifiedUser() {
    userId = null;
    return true;
  },
  // Accepts any hash except an empty one, without asking a server.
  setUserHash: async (hash) => hash !== '',
  async loginUserWithUserAttributes(attributes) {
    userId = attributes.userId;
    return true;
  },
  async logout() {
    userId = null;
    return true;
  },
  async sendTokenToIntercom(pushToken) {
    send('Push Token Registered', { pushToken });
    return true;
  },
  async updateUser({ customAttributes }) {
    send('User Updated', { customAttributes });
    return true;
  },
  logEvent: (name, metadata = {}) => send(name, { metadata }),
  setThemeMode() {},
  onInitialized(callback) {
    // The timer lets the caller receive the cleanup function before the callback runs.
    const timer = setTimeout(callback, 0);
    return () => clearTimeout(timer);
  },
};
