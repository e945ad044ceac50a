import { createFake } from '../testing/createFake';
import { createMemorySecureStorage } from './createMemorySecureStorage';

export const secureStorage = createFake(createMemorySecureStorage);
