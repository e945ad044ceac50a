import {
  getMostRecentNavigationStateType,
  type NavigationStateLike,
} from './getMostRecentNavigationStateType';
import { requestUpdateFocus } from './requestUpdateFocus';

/** Returns false after a change of tab, so that the focus stays on the pressed tab. */
const shouldFocusUpdate = (type: string | undefined) => type !== undefined && type !== 'tab';

export function requestUpdateFocusWhenNavigationStateChanged(
  state: NavigationStateLike | undefined,
): void {
  if (shouldFocusUpdate(getMostRecentNavigationStateType(state))) {
    requestUpdateFocus({ delayMS: 300, afterAnimationFrame: true });
  }
}
