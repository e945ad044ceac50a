import type { Client } from '@urql/core';

const sessions = new WeakMap<Client, object>();

function getSession(client: Client): object {
  const session = sessions.get(client) ?? {};
  sessions.set(client, session);
  return session;
}

/** Notes that `next` continues the session of `client`, with an empty cache. */
export const markSameSession = (client: Client, next: Client): void =>
  void sessions.set(next, getSession(client));

/**
 * Whether two clients belong to the same session. If so, a screen may show data from one while the
 * other is still loading.
 */
export const isSameSession = (first: Client, second: Client): boolean =>
  first === second || getSession(first) === getSession(second);
