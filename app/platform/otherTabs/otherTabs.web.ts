import { onSessionEnd } from '~/utilities/session/currentSession';
import { createId } from '../outbox/createId';
import { reloadApp } from '../updates/reloadApp.web';
import type { OtherTabs } from './types';

// Other pages of the same origin keep things there too.
export const PREFIX = 'velmor-money/';
const SIGN_IN = `${PREFIX}sign-in`;

/** A refresh of the tokens that is tried twice, each time without an answer. */
const LONGEST_TURN_MS = 22_000;

function read(name: string): string | null {
  try {
    return localStorage.getItem(name);
  } catch {
    // The browser blocks storage: then nothing is shared.
    return null;
  }
}

let signIn = read(SIGN_IN);

/**
 * Somebody has signed in or out in another tab since this one began. What it holds is the last
 * user's, so from then on it neither reads the secrets nor writes anything.
 */
export const isOvertaken = (): boolean => read(SIGN_IN) !== signIn;

const watched = new Map<
  string,
  { text: string | null; takeIn: Parameters<OtherTabs['watch']>[1] }
>();

/** Raises what the browser raises, as where storage is full or blocked. */
export function write(key: string, text: string | null): void {
  if (isOvertaken()) return;
  if (text === null) localStorage.removeItem(PREFIX + key);
  else localStorage.setItem(PREFIX + key, text);
  const entry = watched.get(key);
  if (entry) entry.text = text;
}

function catchUp({ type }: Event): void {
  if (type === 'visibilitychange' && document.visibilityState === 'hidden') return;
  if (isOvertaken()) {
    void reloadApp();
    return;
  }
  for (const [key, entry] of watched) {
    const before = entry.text;
    entry.text = read(PREFIX + key);
    if (entry.text !== before) entry.takeIn(entry.text, before);
  }
}

// A tab that was asleep has missed the first, and must not write before it has caught up.
for (const event of ['storage', 'visibilitychange', 'pageshow']) {
  window.addEventListener(event, catchUp, true);
}

let letNext: (() => void) | undefined;

// Who waits for an answer when the session ends never goes on.
onSessionEnd(() => letNext?.());

export const otherTabs: OtherTabs = {
  watch: (key, takeIn) => void watched.set(key, { text: read(PREFIX + key), takeIn }),
  follow() {
    // The last user's session may end here in the moment before this tab starts anew.
    if (isOvertaken()) return;
    const id = createId();
    localStorage.setItem(SIGN_IN, id);
    signIn = id;
  },
  async takeTurn() {
    // Over plain http tabs have no locks, and no tokens in common either.
    if (!isSecureContext) return;
    const waiting = new AbortController();
    setTimeout(() => waiting.abort(), LONGEST_TURN_MS);
    await new Promise<void>((resolve, reject) => {
      const hold = () =>
        new Promise<void>((end) => {
          letNext = end;
          resolve();
        });
      navigator.locks.request(SIGN_IN, { signal: waiting.signal }, hold).catch(reject);
    });
  },
  endTurn: () => letNext?.(),
};
