/*
 * Shares the link functions with components; null outside a provider.
 */
import { createContext } from 'react';
import type { PlaidLinkFlows } from './linkTypes';

export const PlaidLinkContext = createContext<PlaidLinkFlows | null>(null);
