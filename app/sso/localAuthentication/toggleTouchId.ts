/*
 * Reports a change of the touch id setting to analytics, updates the matching trait and dispatches
 * the new value. It also defines the list of triggers that `toggleRememberMe` shares.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { createBoundAction } from '~/api/createBoundAction';
import { TOGGLE_TOUCH_ID } from '~/api/sessionConstants';
import { setFasterLoginTraits } from './setFasterLoginTraits';

const dispatchToggle = createBoundAction<boolean>(TOGGLE_TOUCH_ID);

/** The reason for turning the app lock or "Remember Me" on or off, for analytics. */
export type ToggleTrigger =
  | 'not_supported'
  | 'not_enabled'
  | 'verified'
  | 'app_launch'
  | 'user_toggle'
  | 'default-value'
  | 'sso_signup';

export function toggleTouchId(touchIdEnabled: boolean, page: string, trigger: ToggleTrigger): void {
  trackEvent('Authentication User toggled touch id', { touchIdEnabled, page, trigger });
  // The trait has another name than the event property, so a rename must treat them separately.
  setFasterLoginTraits({ biometricsEnabled: touchIdEnabled });
  dispatchToggle(touchIdEnabled);
}
