import type { Client } from '@urql/core';
import type { ReactNode } from 'react';
import { ClientContext } from './ClientContext';

interface Props {
  client: Client;
  children: ReactNode;
}

/** Hands the session's client to the screens. With another client their queries run anew. */
export const GraphQLProvider = ({ client, children }: Props) => (
  <ClientContext.Provider value={client}>{children}</ClientContext.Provider>
);
