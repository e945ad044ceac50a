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
  getUserId: () => getState_UNSAFE()?.session.userId,
  renewAuthorization,
  resetSession,
  enterMaintenanceMode,
  confirmLostChange,
});
getStore();

export const loading: Promise<unknown> = loadStore();

// Who is signed in decides what opens first, and its code can come while the phases go on.
preloadFirstScreen();
