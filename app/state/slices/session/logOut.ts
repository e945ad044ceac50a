import { logOutOtherTabs } from '~/state/store/sessionVault';
import { logger } from '~/utilities/logger/logger';
import { endSession } from './endSession';

/** Ends the session at the user's request. */
export function logOut(): void {
  try {
    logOutOtherTabs();
  } catch (error) {
    logger.warn('The other tabs could not be logged out', { error });
  }
  endSession('log out');
}
