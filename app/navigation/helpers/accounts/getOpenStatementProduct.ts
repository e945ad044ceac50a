import type { AppleProduct } from '~/models/accounts/AppleProduct';
import { navigationRefs } from '../navigationRefs';
import { Route } from '../Route';

interface Params {
  product?: AppleProduct;
}

/**
 * Returns which product's statements the open `AppModal_AppleCard` imports: those of the credit
 * card or of the savings account. Defaults to the credit card.
 */
export function getOpenStatementProduct(): AppleProduct {
  const routes = navigationRefs.appModal.current?.getState().routes ?? [];
  const open = routes.findLast(({ name }) => name === Route.AppModal_AppleCard);
  return (open?.params as Params | undefined)?.product ?? 'appleCard';
}
