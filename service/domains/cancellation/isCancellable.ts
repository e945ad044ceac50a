import type { ServiceContext } from '../../context.ts';
import { BILL_TYPES, SUBSCRIPTION_TYPES } from '../recurring/monthlySums.ts';
import { serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';

/**
 * Whether we can cancel a subscription or bill for the user. A manual one from an unknown company
 * needs at least one payment, unless it is a free trial.
 */
export function isCancellable(context: ServiceContext, row: SubscriptionRow): boolean {
  const service = serviceOf(context, row);
  if (!row.active || service) return Boolean(row.active && service?.is_cancellable);
  const type = row.service_type ?? '';
  return row.manual && !row.trial_end_date
    ? row.latest.length > 0 && [...BILL_TYPES, ...SUBSCRIPTION_TYPES].includes(type)
    : type === 'subscription';
}
