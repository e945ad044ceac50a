import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { navigationRefs } from '../navigationRefs';
import { Route } from '../Route';

interface Params {
  product?: AppleProduct;
}

/**
 * Returns the product whose statements the open `AppModal_AppleCard` imports. Defaults to the
 * credit card.
 */
export function getOpenStatementProduct(): AppleProduct {
  const routes = navigationRefs.appModal.current?.getState().routes ?? [];
  const open = routes.findLast(({ name }) => name === Route.AppModal_AppleCard);
  return (open?.params as Params | undefined)?.product ?? 'appleCard';
}
