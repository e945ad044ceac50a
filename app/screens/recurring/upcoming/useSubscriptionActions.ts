/*
 * Returns a stable press handler that opens the actions modal for a subscription, with the
 * upcoming screen as its conversion screen. The handler changes only when one of the four
 * arguments does.
 */
import { useCallback } from 'react';

import { Route } from '~/navigation/helpers/Route';

import {
  openSubscriptionActionsModal,
  type SubscriptionActionsOptions,
} from '../openSubscriptionActionsModal';

export const useSubscriptionActions = (
  subscription: SubscriptionActionsOptions['subscription'],
  source: string,
  paymentStatus?: string | null,
  chargeDate?: string,
): (() => void) =>
  useCallback(
    () =>
      openSubscriptionActionsModal({
        subscription,
        source,
        paymentStatus,
        chargeDate,
        conversionScreen: Route.Recurring_Upcoming,
      }),
    [subscription, source, paymentStatus, chargeDate],
  );
