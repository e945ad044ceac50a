import { onSessionEnd } from '~/utilities/session/currentSession';
import { createId } from '../outbox/createId';
import { reloadApp } from '../updates/reloadApp.web';
import type { OtherTabs } from './types';

// Distinguishes the app's entries from those of other pages of the same origin.
export const PREFIX = 'velmor-money/';
const SIGN_IN = `${PREFIX}sign-in`;

/**
 * The longest time that a tab waits for its turn to refresh the tokens. The refresh in another tab
 * takes this long if it is tried twice without a response.
 */
const LONGEST_TURN_MS = 22_000;

function read(name: string): string | null {
  try {
    return localStorage.getItem(name);
  } catch {
    // If the browser blocks storage, every entry counts as missing.
    return null;
  }
}

let signIn = read(SIGN_IN);

/**
 * Returns whether a user has signed in or out in another tab since this tab started. If so, this
 * tab still belongs to the former user and must not read secrets or write anything.
 */
export const isOvertaken = (): boolean => read(SIGN_IN) !== signIn;

const watched = new Map<
  string,
  { text: string | null; takeIn: Parameters<OtherTabs['watch']>[1] }
>();

/**
 * Stores `text` under `key`, or deletes the entry if `text` is null. Does nothing after a sign-in
 * or logout in another tab. Throws if storage is full or blocked.
 */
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

// Applies the changes that other tabs have made. A suspended tab receives no `storage` event, so it
// must catch up as soon as it is shown again.
for (const event of ['storage', 'visibilitychange', 'pageshow']) {
  window.addEventListener(event, catchUp, true);
}

let letNext: (() => void) | undefined;

// Lets other tabs refresh the tokens after a logout. The logout may have interrupted this tab's own
// refresh before it could call `endTurn`.
onSessionEnd(() => letNext?.());

export const otherTabs: OtherTabs = {
  watch: (key, takeIn) => void watched.set(key, { text: read(PREFIX + key), takeIn }),
  follow() {
    // Another tab may have a newer sign-in. A late logout in this tab must not make that tab
    // reload.
    if (isOvertaken()) return;
    const id = createId();
    localStorage.setItem(SIGN_IN, id);
    signIn = id;
  },
  async takeTurn() {
    // A page that was loaded over plain HTTP has no `navigator.locks`. It does not have to wait,
    // because it keeps its tokens in memory, where no other tab can use them.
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
