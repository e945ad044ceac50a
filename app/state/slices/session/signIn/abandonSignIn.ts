import { logout } from '~/api/logout';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { supportChat } from '~/platform/supportChat/supportChat';
import { bumpGraphqlCacheKey } from '../bumpGraphqlCacheKey';
import { isSignedIn } from './isSignedIn';

/**
 * Closes a session that the service has opened and the app will not use. Without it, later
 * requests would go on carrying a session that nobody sees.
 */
export function abandonSignIn(sessionId = CarvolinManager.getSessionId()): void {
  // Another sign-in may have taken its place.
  if (isSignedIn() || !sessionId || CarvolinManager.getSessionId() !== sessionId) return;
  logout().catch(() => {});
  CarvolinManager.handleSessionInvalidated();
  supportChat.logout().catch(() => {});
  bumpGraphqlCacheKey();
}
