/*
 * Reports a "Remember Me" choice to analytics, then updates the faster-login traits and dispatches
 * the choice to the store. The steps run in this order, so an exception in one skips those after
 * it.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { createBoundAction } from '~/api/createBoundAction';
import { TOGGLE_REMEMBER_ME } from '~/api/sessionConstants';
import { setFasterLoginTraits } from './setFasterLoginTraits';
import type { ToggleTrigger } from './toggleTouchId';

const dispatchToggle = createBoundAction<boolean>(TOGGLE_REMEMBER_ME);

export function toggleRememberMe(
  rememberMeEnabled: boolean,
  page: string,
  trigger: ToggleTrigger,
): void {
  trackEvent('Authentication User toggled Remember Me', { rememberMeEnabled, page, trigger });
  setFasterLoginTraits({ rememberMeEnabled });
  dispatchToggle(rememberMeEnabled);
}
