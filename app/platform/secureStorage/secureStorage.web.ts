import { createMemorySecureStorage } from './createMemorySecureStorage';

// A browser has no place that other scripts of the page can't read, so secrets end with the page.
export const secureStorage = createMemorySecureStorage();
