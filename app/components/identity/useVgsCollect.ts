import { useState } from 'react';
import { identityVault } from '~/platform/identityVault/identityVault';
import { VAULT } from './vaultToken';

/** Returns the same collector as long as the screen is mounted. */
export const useVgsCollect = () => useState(() => identityVault.createCollector(VAULT))[0];
