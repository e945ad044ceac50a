import { logOutOtherTabs } from '~/state/store/sessionVault';
import { logger } from '~/utilities/logger/logger';
import { endSession } from './endSession';

/** Signs the user out at their own request. On the web, this includes other browser tabs. */
export function logOut(): void {
  try {
    logOutOtherTabs();
  } catch (error) {
    logger.warn('The other tabs could not be logged out', { error });
  }
  endSession('log out');
}
