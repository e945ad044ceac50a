import type { ServiceContext } from '../../context.ts';
import { requireFound } from '../../support/change.ts';
import { nameOf, subscriptions, type SubscriptionRow } from './subscriptions.ts';

/** For test controls, which know a charge by what the user reads. */
export const namedSubscription = (context: ServiceContext, name: unknown): SubscriptionRow =>
  requireFound(
    [...subscriptions(context).values()].find((row) => nameOf(context, row) === name),
    'name',
  );
