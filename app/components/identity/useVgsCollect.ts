import { useState } from 'react';
import { identityVault } from '~/platform/identityVault/identityVault';
import { VAULT } from './vaultToken';

/** One collector for the life of the screen. */
export const useVgsCollect = () => useState(() => identityVault.createCollector(VAULT))[0];
