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
 * The bearer token for one request, or null. Only who chose to stay signed in has expired tokens
 * refreshed; raises a `TokenRefreshError` for them while the device is offline.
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
