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

/** What the entry says, once that is known. */
let known: string | undefined;

const write = createStorageWriter(ENTRY, {
  async setItem(entry, text) {
    // A tab that has only been opened is no news to the others.
    if (text === known) return;
    await secureStorage.setInternetCredentials(entry, 'session', text);
    known = text;
    otherTabs.follow();
  },
});

/** Whose session it is goes along: the state is saved elsewhere, and may lag behind. */
export async function writeSession({ sessionId, userId }: Session): Promise<void> {
  if (secureStorage.isLasting) await write(() => JSON.stringify({ sessionId, userId }));
}

/**
 * Logs out the other tabs of a browser without secure storage. Call this before the session ends here.
 * Otherwise, another tab could store its own state, and with it the session, again.
 */
export function logOutOtherTabs(): void {
  if (!secureStorage.isLasting) otherTabs.follow();
}

export async function readSession(): Promise<Session> {
  if (!secureStorage.isLasting) return {};
  const entry = await readPatiently(() => secureStorage.getInternetCredentials(ENTRY));
  known = entry?.password ?? NOBODY;
  return JSON.parse(known) as Session;
}

/** Signs the user of a stored state in again, or leaves nothing of them if their session is gone. */
export async function addSession(stored: unknown, held: Session): Promise<unknown> {
  const { session } = (stored ?? {}) as { session?: Session | null };
  if (!session) return stored;
  // Earlier versions stored the id in the state. Browsers without secure storage still do.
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
