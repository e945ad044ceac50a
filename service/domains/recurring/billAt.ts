import type { ServiceContext } from '../../context.ts';
import { activeSubscriptions, serviceOf, type SubscriptionRow } from './subscriptions.ts';

/**
 * Finds the household's active bill at one of these providers. If there are several bills, returns
 * that of the provider which comes first in `slugs`.
 */
export function billAt(context: ServiceContext, slugs: string[]): SubscriptionRow | undefined {
  const bills = activeSubscriptions(context).filter((row) => !row.is_income);
  return slugs
    .map((slug) => bills.find((row) => serviceOf(context, row)?.slug === slug))
    .find(Boolean);
}
