/*
 * Closes the cancellation modal by its route, whichever screen calls it.
 */
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';

export const closeCancellation = (): Promise<void> =>
  closeAppModal(Route.AppModal_CancelSubscription);
