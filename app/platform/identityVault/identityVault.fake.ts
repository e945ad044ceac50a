/*
 * Answers each `tokenize` with the same successful result, whatever inputs are registered.
 */
import { createFake } from '../testing/createFake';
import type { IdentityVault } from './types';

export const identityVault = createFake<IdentityVault>(() => ({
  createCollector: () => ({
    tokenize: async () => ({ status: 200, data: { ssn: 'tok_sandbox_test' } }),
    register: () => () => {},
  }),
}));
