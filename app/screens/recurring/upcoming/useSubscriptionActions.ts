import { useCallback } from 'react';

import { Route } from '~/navigation/helpers/Route';

import {
  openSubscriptionActionsModal,
  type SubscriptionActionsOptions,
} from '../openSubscriptionActionsModal';

/** Returns a handler that opens the actions of an upcoming charge. */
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
