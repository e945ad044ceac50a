import { logout } from '~/api/logout';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { supportChat } from '~/platform/supportChat/supportChat';
import { bumpGraphqlCacheKey } from '../bumpGraphqlCacheKey';
import { isSignedIn } from './isSignedIn';

/**
 * Closes a session that the service has opened for an abandoned sign-in, so that later requests do
 * not use it.
 */
export function abandonSignIn(sessionId = CarvolinManager.getSessionId()): void {
  // Does nothing if another sign-in has replaced this session.
  if (isSignedIn() || !sessionId || CarvolinManager.getSessionId() !== sessionId) return;
  logout().catch(() => {});
  CarvolinManager.handleSessionInvalidated();
  supportChat.logout().catch(() => {});
  bumpGraphqlCacheKey();
}
