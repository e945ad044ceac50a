import { network } from '~/platform/network/network';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { logger } from '~/utilities/logger/logger';
import { getSsoTokens } from './ssoStore';
import { TokenRefreshError } from './TokenRefreshError';

async function isInternetReachable(): Promise<boolean> {
  try {
    return (await network.getState()).isInternetReachable !== false;
  } catch (error) {
    logger.info('getAccessToken network check failed', { error });
    return true;
  }
}

/**
 * Returns the access token for a request, or null if there is none. Refreshes an expired token only
 * for users who chose to stay signed in. If such a user is offline, throws a `TokenRefreshError`.
 */
export async function getAccessToken(operationName?: string): Promise<string | null> {
  const { touchIdEnabled, rememberMeEnabled } = (await getStoreAsync()).getState().session;
  const canRefresh = touchIdEnabled || rememberMeEnabled;
  if (canRefresh && !(await isInternetReachable())) {
    throw new TokenRefreshError('Device is offline, cannot refresh tokens', 'DEVICE_OFFLINE');
  }
  const tokens = await getSsoTokens({ canRefresh, operationName });
  return tokens?.accessToken ?? null;
}
