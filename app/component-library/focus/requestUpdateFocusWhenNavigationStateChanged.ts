import {
  getMostRecentNavigationStateType,
  type NavigationStateLike,
} from './getMostRecentNavigationStateType';
import { requestUpdateFocus } from './requestUpdateFocus';

/** A change of tab leaves the focus on the tab that was pressed. */
const shouldFocusUpdate = (type: string | undefined) => type !== undefined && type !== 'tab';

export function requestUpdateFocusWhenNavigationStateChanged(
  state: NavigationStateLike | undefined,
): void {
  if (shouldFocusUpdate(getMostRecentNavigationStateType(state))) {
    requestUpdateFocus({ delayMS: 300, afterAnimationFrame: true });
  }
}
