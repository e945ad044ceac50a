/*
 * Holds credentials in memory for tests. `isLasting` must follow the spread, which would otherwise
 * set it to false.
 */
import { createFake } from '../testing/createFake';
import { createMemorySecureStorage } from './createMemorySecureStorage';
import type { SecureStorage } from './types';

export const secureStorage = createFake<SecureStorage>(() => ({
  ...createMemorySecureStorage(),
  isLasting: true,
}));
