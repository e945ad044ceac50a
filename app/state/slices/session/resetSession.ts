import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { logger } from '~/utilities/logger/logger';
import { leaveEndNotice } from './endNotice';
import { endSession } from './endSession';

export type ResetReason = 'unauthenticated' | 'bad auth header' | 'sso access token expired';

/** Ends the session after the service has refused it, or after its tokens have expired. */
export function resetSession(reason: ResetReason): void {
  const session = getState_UNSAFE()?.session;
  const hasSession = Boolean(session?.sessionId || session?.userId);
  // If the session has already ended, ignores a refused request, so that the next sign-in is not
  // interrupted. Expired tokens are deleted even without a session.
  if (!hasSession && reason !== 'sso access token expired') return;
  logger.info('Session reset', { reason });
  if (hasSession) leaveEndNotice();
  endSession(reason);
}
