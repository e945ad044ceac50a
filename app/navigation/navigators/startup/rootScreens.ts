/*
 * Defers importing the signed-in and signed-out roots until they are needed or preloaded, so
 * startup can fetch just one.
 */
import { onDemand } from '~/utilities/react/onDemand';

export const SignedInApp = onDemand(
  async () => (await import('../appModal/AppModalNavigator')).AppModalNavigator,
);

export const SignedOutApp = onDemand(
  async () => (await import('../authentication/SignedOutApp')).SignedOutApp,
);
