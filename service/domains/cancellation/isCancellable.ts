import type { ServiceContext } from '../../context.ts';
import { serviceOf, type SubscriptionRow } from '../subscriptions/subscriptions.ts';

/** A subscription to an unknown service is: the user is asked who that is. */
export function isCancellable(context: ServiceContext, row: SubscriptionRow): boolean {
  const service = serviceOf(context, row);
  return Boolean(
    row.active && (service ? service.is_cancellable : row.service_type === 'subscription'),
  );
}
