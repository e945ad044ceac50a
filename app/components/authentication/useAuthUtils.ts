/*
 * Gives components the `AuthUtils` of the nearest provider, and throws if there is none.
 */
import { useContext } from 'react';
import type { AuthUtils } from './AuthUtils';
import { AuthUtilsContext } from './AuthUtilsContext';

export function useAuthUtils(): AuthUtils {
  const utils = useContext(AuthUtilsContext);
  if (!utils) throw new Error('useAuthUtils needs an AuthUtilsProvider');
  return utils;
}
