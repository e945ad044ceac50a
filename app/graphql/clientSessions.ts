import type { Client } from '@urql/core';

const sessions = new WeakMap<Client, object>();

function getSession(client: Client): object {
  const session = sessions.get(client) ?? {};
  sessions.set(client, session);
  return session;
}

/** Notes that `next` goes on for the user of `client`, with an empty cache. */
export const markSameSession = (client: Client, next: Client): void =>
  void sessions.set(next, getSession(client));

/** Whether what one client brought may be shown while the other one is asked. */
export const isSameSession = (first: Client, second: Client): boolean =>
  first === second || getSession(first) === getSession(second);
