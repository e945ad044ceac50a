import { closeAppModal } from './closeAppModal';
import { getRefValue } from './getRefValue';
import { openModal } from './openModal';
import type { Route } from './Route';
import type { ParamsArgument } from './RouteParams';

/**
 * For an opener that also closes what it opened, such as after a request. The answered way out
 * leaves alone what the user has opened anew of the same name.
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
