import type { ServiceContext } from '../../context.ts';
import { BILL_TYPES, SUBSCRIPTION_TYPES } from '../recurring/monthlySums.ts';
import { serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';

/**
 * A subscription to an unknown service is: the user is asked who that is. Of what was added by hand,
 * only its payments show that it is charged at all; a free trial has none yet.
 */
export function isCancellable(context: ServiceContext, row: SubscriptionRow): boolean {
  const service = serviceOf(context, row);
  if (!row.active || service) return Boolean(row.active && service?.is_cancellable);
  const type = row.service_type ?? '';
  return row.manual && !row.trial_end_date
    ? row.latest.length > 0 && [...BILL_TYPES, ...SUBSCRIPTION_TYPES].includes(type)
    : type === 'subscription';
}
