import { getCachedTokenState } from '~/sso/ssoStore';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { leaveEndNotice } from './endNotice';
import { endSession } from './endSession';

export type ResetReason = 'unauthenticated' | 'bad auth header' | 'sso access token expired';

/** Ends a session that the service or the age of its tokens has ended. */
export function resetSession(reason: ResetReason): void {
  const session = getState_UNSAFE()?.session;
  const hasSession = Boolean(session?.sessionId || session?.userId);
  // Ten refused requests end one session, and a late one must not disturb the next sign-in.
  if (!hasSession && reason !== 'sso access token expired') return;
  // An expired token goes out when its refresh has failed for the moment. Who chose to stay signed
  // in stays so: the next request refreshes again, and a final refusal arrives without a token.
  const staysSignedIn = session?.touchIdEnabled || session?.rememberMeEnabled;
  if (reason === 'bad auth header' && staysSignedIn && getCachedTokenState() === 'expired') {
    logger.info('Keeping the session while its token waits for a refresh');
    return;
  }
  logger.info('Session reset', { reason });
  if (hasSession) leaveEndNotice();
  endSession(reason);
}
