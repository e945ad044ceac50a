import { useState } from 'react';
import { identityVault } from '~/platform/identityVault/identityVault';
import { VAULT } from './vaultToken';

/**
 * Returns the object that replaces the typed Social Security number with a token. The object stays
 * the same while the screen is mounted.
 */
export const useVgsCollect = () => useState(() => identityVault.createCollector(VAULT))[0];
