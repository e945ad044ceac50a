/*
 * Configures GraphQL, creates the store and starts loading it, then begins to load the first
 * screen without waiting for the store. Phases that need the loaded state await `loading`.
 */
import { configureGraphQL } from '~/graphql/configureGraphQL';
import { preloadFirstScreen } from '~/navigation/navigators/startup/preloadFirstScreen';
import { getAccessToken } from '~/sso/getAccessToken';
import { renewAuthorization } from '~/sso/renewAuthorization';
import { confirmLostChange } from '~/state/confirmLostChange';
import { enterMaintenanceMode } from '~/state/slices/session/enterMaintenanceMode';
import { resetSession } from '~/state/slices/session/resetSession';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { getStore } from '~/state/store/getStore';
import { loadStore } from '~/state/store/loadStore';

configureGraphQL({
  getAccessToken,
  // Reads the state on each call, because the store is created only after this configuration.
  // Without a state, the result is undefined.
  getUserId: () => getState_UNSAFE()?.session.userId,
  renewAuthorization,
  resetSession,
  enterMaintenanceMode,
  confirmLostChange,
});
getStore();

export const loading: Promise<unknown> = loadStore();

// Loads the code of the first screen while the remaining phases of start-up run.
preloadFirstScreen();
