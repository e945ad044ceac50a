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
  // Do not add an `await` below. Otherwise, the second call of a double tap could not see the modal
  // that the first call opens.
  const state = navigation?.getState();
  const top = state && state.index > 0 ? state.routes[state.index]?.name : undefined;
  const isOnTop = top === route;
  const isSingleton = SINGLETON_MODAL_ROUTES.has(route);
  const running = state ? findRunningSetUp(state, route) : -1;
  if (state && running >= 0) {
    // Returns to the setup of a budget or debt plan that is already running. A second setup would
    // overwrite its data.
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
    // Sets the time again after the modal has rendered. A slow phone handles the second tap of a
    // double tap only then.
    runLater(() => {
      lastOpenedAt = Date.now();
    }, 0);
  }
}
