import type { Client } from '@urql/core';
import type { ReactNode } from 'react';
import { ClientContext } from './ClientContext';

interface Props {
  client: Client;
  children: ReactNode;
}

/**
 * Provides the session's GraphQL client to the screens. If the client changes, the screens run
 * their queries again.
 */
export const GraphQLProvider = ({ client, children }: Props) => (
  <ClientContext.Provider value={client}>{children}</ClientContext.Provider>
);
