/*
 * Initializes SSO after the store has loaded and the analytics session id is set. Logs a failed
 * initialization instead of rejecting, so the phases that await this one still run.
 */
import { initializeSso } from '~/sso/initializeSso';
import { logger } from '~/utilities/logger/logger';
import { loading as sessionIdLoading } from './analyticsSessionId';
import { loading as storeLoading } from './stateStore';

async function start(): Promise<void> {
  await storeLoading;
  await sessionIdLoading;
  try {
    await initializeSso();
  } catch (error) {
    logger.error('Error in SSO initialization', { error });
  }
}

export const loading = start();
