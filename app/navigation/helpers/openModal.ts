import { CommonActions, StackActions } from '@react-navigation/native';
import { runLater } from '~/utilities/timing/runLater';
import { sleep } from '~/utilities/timing/sleep';
import { canNavigateIfScrambled } from './canNavigateIfScrambled';
import { dismissKeyboard } from './dismissKeyboard';
import { findRunningSetUp } from './findRunningSetUp';
import { getRefValue } from './getRefValue';
import { SINGLETON_MODAL_ROUTES, type Route } from './Route';
import { paramsOf, type ParamsArgument } from './RouteParams';

const REPEAT_GUARD_MS = 500;

let lastOpenedAt = 0;

export async function openModal<R extends Route>(
  route: R,
  ...args: ParamsArgument<R>
): Promise<void> {
  const askedAt = Date.now();
  const params = paramsOf(args);
  const isAllowed = canNavigateIfScrambled(route);
  const navigation = await getRefValue('appModal');
  await sleep(0);
  // The rest of this function must not wait. Otherwise, the second call of a double tap would not
  // see the modal that the first call has opened.
  const state = navigation?.getState();
  const top = state && state.index > 0 ? state.routes[state.index]?.name : undefined;
  const isOnTop = top === route;
  const isSingleton = SINGLETON_MODAL_ROUTES.has(route);
  const running = state ? findRunningSetUp(state, route) : -1;
  if (state && running >= 0) {
    // Returns to the setup that is already running, because a second one would overwrite its data.
    const above = state.index - running;
    if (above > 0) navigation?.dispatch(StackActions.pop(above));
    return;
  }
  // Ignores the second tap of a double tap.
  if (isOnTop && !isSingleton && askedAt - lastOpenedAt < REPEAT_GUARD_MS) return;
  if (isAllowed && navigation) {
    dismissKeyboard();
    navigation.dispatch(
      isOnTop && isSingleton
        ? CommonActions.navigate(route, params)
        : StackActions.push(route, params),
    );
    lastOpenedAt = Date.now();
    // Restarts the protection against double taps after the render. A slow phone may render for
    // longer than `REPEAT_GUARD_MS`, and handles the second tap only afterwards.
    runLater(() => {
      lastOpenedAt = Date.now();
    }, 0);
  }
}
