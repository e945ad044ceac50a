import type { Client } from '@urql/core';
import { useContext } from 'react';
import { ClientContext } from './ClientContext';
import { getClient } from './getClient';

/** Returns the client of the session that the screen belongs to. */
export const useClient = (): Client => useContext(ClientContext) ?? getClient();
