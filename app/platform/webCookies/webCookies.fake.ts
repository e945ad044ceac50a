/*
 * Gives tests a `clear` that resolves without deleting anything.
 */
import { createFake } from '../testing/createFake';
import type { WebCookies } from './types';

export const webCookies = createFake<WebCookies>(() => ({ clear: async () => {} }));
