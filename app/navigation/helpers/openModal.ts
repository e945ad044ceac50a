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

/** Opens a route of the app-modal stack over the current screen. */
export async function openModal<R extends Route>(
  route: R,
  ...args: ParamsArgument<R>
): Promise<void> {
  const askedAt = Date.now();
  const params = paramsOf(args);
  const isAllowed = canNavigateIfScrambled(route);
  const navigation = await getRefValue('appModal');
  await sleep(0);
  // From here on nothing waits: both taps may get here before the first has opened anything.
  const state = navigation?.getState();
  const top = state && state.index > 0 ? state.routes[state.index]?.name : undefined;
  const isOnTop = top === route;
  const isSingleton = SINGLETON_MODAL_ROUTES.has(route);
  const running = state ? findRunningSetUp(state, route) : -1;
  if (state && running >= 0) {
    // A second one would save over the first. Whoever asks again comes back to it.
    const above = state.index - running;
    if (above > 0) navigation?.dispatch(StackActions.pop(above));
    return;
  }
  // A double tap must not open a screen twice.
  if (isOnTop && !isSingleton && askedAt - lastOpenedAt < REPEAT_GUARD_MS) return;
  if (isAllowed && navigation) {
    dismissKeyboard();
    navigation.dispatch(
      isOnTop && isSingleton
        ? CommonActions.navigate(route, params)
        : StackActions.push(route, params),
    );
    lastOpenedAt = Date.now();
    // A slow phone draws it for longer than that, and comes to the second tap only then.
    runLater(() => {
      lastOpenedAt = Date.now();
    }, 0);
  }
}
