/*
 * Hands the GraphQL client to components; it is null outside a provider.
 */
import type { Client } from '@urql/core';
import { createContext } from 'react';

export const ClientContext = createContext<Client | null>(null);
