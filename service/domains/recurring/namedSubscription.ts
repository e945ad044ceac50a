import type { ServiceContext } from '../../context.ts';
import { requireFound } from '../../support/change.ts';
import { nameOf, subscriptions, type SubscriptionRow } from './subscriptions.ts';

/** Finds a subscription by the name that the user sees, because tests do not know the id. */
export const namedSubscription = (context: ServiceContext, name: unknown): SubscriptionRow =>
  requireFound(
    [...subscriptions(context).values()].find((row) => nameOf(context, row) === name),
    'name',
  );
