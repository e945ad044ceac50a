import type { ServiceContext } from '../../context.ts';
import { requireFound } from '../../support/change.ts';
import { nameOf, subscriptions, type SubscriptionRow } from './subscriptions.ts';

/** Finds a subscription by the name that the user sees. Test controls receive only this name. */
export const namedSubscription = (context: ServiceContext, name: unknown): SubscriptionRow =>
  requireFound(
    [...subscriptions(context).values()].find((row) => nameOf(context, row) === name),
    'name',
  );
