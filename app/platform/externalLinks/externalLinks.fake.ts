/*
 * Opens nothing and reports no launch link, while subscribers still receive the links that a test
 * passes to `incomingLinks`.
 */
import { createFake } from '../testing/createFake';
import { incomingLinks } from './incomingLinks';
import type { ExternalLinks } from './types';

/** To simulate an incoming link, call `incomingLinks.deliver`. */
export const externalLinks = createFake<ExternalLinks>(() => ({
  openUrl: async () => {},
  getInitialUrl: async () => null,
  subscribe: incomingLinks.subscribe,
  openSettings: async () => {},
}));
