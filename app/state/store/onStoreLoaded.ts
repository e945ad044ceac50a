/*
 * Switches to the environment override in the loaded session, if it has one.
 */
import { switchEnvironments } from '~/config/switchEnvironments';

import type { AppStore } from './AppStore';

export function onStoreLoaded(store: AppStore): void {
  const { environmentOverride } = store.getState().session;
  if (environmentOverride) switchEnvironments(environmentOverride);
}
