import { createFake } from '../testing/createFake';
import { incomingLinks } from './incomingLinks';
import type { ExternalLinks } from './types';

/** `incomingLinks.deliver` plays a link that arrives. */
export const externalLinks = createFake<ExternalLinks>(() => ({
  openUrl: async () => {},
  getInitialUrl: async () => null,
  subscribe: incomingLinks.subscribe,
  openSettings: async () => {},
}));
