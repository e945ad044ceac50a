import type { Client } from '@urql/core';

const replaced = new WeakSet<Client>();

export const markClientReplaced = (client: Client): void => void replaced.add(client);

/** Late answers to a client of an earlier session must not touch the current one. */
export const isClientReplaced = (client: Client): boolean => replaced.has(client);
