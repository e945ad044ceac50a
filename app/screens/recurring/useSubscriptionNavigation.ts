/*
 * Opens the detail screen of a subscription in the home stack, either directly or through a
 * memoized press handler. Name, colours and income flag travel as route params next to the id.
 */
import { useCallback } from 'react';

import { getSubscriptionName, type NamedCharge } from '~/models/recurring/getSubscriptionName';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';

interface Charge extends NamedCharge {
  id: string;
  colors?: { base: string; light?: string; faded?: string } | undefined;
  isIncome?: boolean | undefined;
}

export const navigateToSubscription = (subscription: Charge): void =>
  void navigateHomeStack(Route.HomeStack_Subscription, {
    title: getSubscriptionName(subscription),
    subscriptionId: subscription.id,
    colors: subscription.colors,
    isIncome: subscription.isIncome,
  });

/**
 * The handler is tied to the object's identity, so an equal but newly created subscription yields
 * a new handler.
 */
export const useSubscriptionNavigation = (subscription: Charge): (() => void) =>
  useCallback(() => navigateToSubscription(subscription), [subscription]);
