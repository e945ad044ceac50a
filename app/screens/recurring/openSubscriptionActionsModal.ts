import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { canNavigateIfScrambled } from '~/navigation/helpers/canNavigateIfScrambled';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

import { SubscriptionActions_SubscriptionFragmentDoc } from '~/components/recurring/actions/SubscriptionActions.generated';

export interface SubscriptionActionsOptions {
  subscription: FragmentType<typeof SubscriptionActions_SubscriptionFragmentDoc>;
  /** The date of the payment that the user can mark as paid. */
  chargeDate?: string | null | undefined;
  paymentStatus?: string | null | undefined;
  showDetailRow?: boolean | undefined;
  /** The place in the app where the user opened the sheet, for analytics. */
  source?: string | undefined;
  conversionScreen: string;
}

export function openSubscriptionActionsModal(options: SubscriptionActionsOptions): void {
  if (!canNavigateIfScrambled(Route.AppModal_SubscriptionActions)) return;
  const subscription = getFragment(
    SubscriptionActions_SubscriptionFragmentDoc,
    options.subscription,
  );
  void openModal(Route.AppModal_SubscriptionActions, {
    ...options,
    subscription,
    lastChargeAmount: subscription.lastTransaction?.amount,
  });
}
