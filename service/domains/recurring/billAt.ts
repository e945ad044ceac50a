import type { ServiceContext } from '../../context.ts';
import { activeSubscriptions, serviceOf, type SubscriptionRow } from './subscriptions.ts';

/** The household's bill at the first of these providers that it pays. */
export function billAt(context: ServiceContext, slugs: string[]): SubscriptionRow | undefined {
  const bills = activeSubscriptions(context).filter((row) => !row.is_income);
  return slugs
    .map((slug) => bills.find((row) => serviceOf(context, row)?.slug === slug))
    .find(Boolean);
}
