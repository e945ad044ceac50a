import { getConfig } from '~/config/getConfig';
import { otherTabs } from '~/platform/otherTabs/otherTabs';
import { secureStorage } from '~/platform/secureStorage/secureStorage';
import { logger } from '~/utilities/logger/logger';

import { INITIAL_USER_FIELDS } from '../slices/session/sessionState';
import { createStorageWriter } from '../storage/createStorageWriter';
import { readPatiently } from '../storage/readStored';
import type { RootState } from './RootState';

type Session = Partial<Pick<RootState['session'], 'sessionId' | 'userId'>>;

const ENTRY = `${getConfig('keychainKey')}.session`;

const NOBODY = JSON.stringify({ sessionId: null, userId: null });

/** The stored session as JSON, or undefined if it has not been read or written yet. */
let known: string | undefined;

const write = createStorageWriter(ENTRY, {
  async setItem(entry, text) {
    // Writes only a changed session. Otherwise, each newly opened browser tab would make the other
    // tabs reload.
    if (text === known) return;
    await secureStorage.setInternetCredentials(entry, 'session', text);
    known = text;
    otherTabs.follow();
  },
});

/**
 * Stores the session id in secure storage, together with the user's id. The next start uses the
 * session only if the rest of the stored state belongs to the same user.
 */
export async function writeSession({ sessionId, userId }: Session): Promise<void> {
  if (secureStorage.isLasting) await write(() => JSON.stringify({ sessionId, userId }));
}

/**
 * Logs out the other browser tabs. Call this before the session is deleted, because another tab
 * could store it again.
 */
export function logOutOtherTabs(): void {
  // With secure storage, `writeSession` logs out the other tabs.
  if (!secureStorage.isLasting) otherTabs.follow();
}

export async function readSession(): Promise<Session> {
  if (!secureStorage.isLasting) return {};
  const entry = await readPatiently(() => secureStorage.getInternetCredentials(ENTRY));
  known = entry?.password ?? NOBODY;
  return JSON.parse(known) as Session;
}

/**
 * Adds the session id from the secure storage to the stored state. If the id is missing or belongs
 * to another user, the app starts signed out.
 */
export async function addSession(stored: unknown, held: Session): Promise<unknown> {
  const { session } = (stored ?? {}) as { session?: Session | null };
  if (!session) return stored;
  // Moves the session id from the stored state, where earlier versions kept it, to the secure
  // storage. Without secure storage, the id stays in the state.
  if (session.sessionId) {
    try {
      await writeSession(session);
    } catch (error) {
      logger.warn('The session could not be moved into secure storage', { error });
    }
    return stored;
  }
  const isTheirs = held.sessionId && held.userId === session.userId;
  const user = isTheirs ? { sessionId: held.sessionId } : INITIAL_USER_FIELDS;
  return { ...(stored as object), session: { ...session, ...user } };
}
