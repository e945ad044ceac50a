/*
 * Holds the context whose `null` default marks a missing provider.
 */
import { createContext } from 'react';
import type { AuthUtils } from './AuthUtils';

export const AuthUtilsContext = createContext<AuthUtils | null>(null);
