import { closeAppModal } from './closeAppModal';
import { getRefValue } from './getRefValue';
import { openModal } from './openModal';
import type { Route } from './Route';
import type { ParamsArgument } from './RouteParams';

/**
 * Opens a modal and returns a function that closes it, for example after a request. The function
 * never closes a newer modal of the same route.
 */
export async function openClosableModal<R extends Route>(
  route: R,
  ...params: ParamsArgument<R>
): Promise<() => Promise<void>> {
  await openModal(route, ...params);
  const navigation = await getRefValue('appModal');
  const opened = navigation?.getState().routes.at(-1);
  return async () => {
    if (opened?.name === route) await closeAppModal(route, opened.key);
  };
}
