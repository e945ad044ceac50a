/*
 * Defines the actions a user can take on a subscription, each with a test for when it applies and
 * a label. The list holds no behavior: a caller filters it with `isAvailable` and handles the
 * chosen `id` itself. The order of the array is the order in which the filtered actions come out.
 */
import type { IconName } from '~/component-library';
import type { SubscriptionActions_SubscriptionFragment } from '~/components/recurring/actions/SubscriptionActions.generated';
import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';

export type ActionSubscription = SubscriptionActions_SubscriptionFragment;

export enum SubscriptionActionId {
  EDIT = 'EDIT',
  EDIT_MANUAL = 'EDIT_MANUAL',
  ACTIVATE = 'ACTIVATE',
  CANCEL_SUBSCRIPTION = 'CANCEL_SUBSCRIPTION',
  LOWER_THIS_BILL = 'LOWER_THIS_BILL',
  MARK_AS_PAID = 'MARK_AS_PAID',
  NOT_RECOGNIZED_BY_USER = 'NOT_RECOGNIZED_BY_USER',
  REMOVE_FROM_LIST = 'REMOVE_FROM_LIST',
  MANAGE_SUBSCRIPTION = 'MANAGE_SUBSCRIPTION',
  DELETE_INACTIVE = 'DELETE_INACTIVE',
  MANAGE_BUNDLED_SUBSCRIPTION = 'MANAGE_BUNDLED_SUBSCRIPTION',
}

export interface SubscriptionAction {
  id: SubscriptionActionId;
  icon?: IconName;
  /**
   * The payment arguments concern a single charge and may be missing. Only `MARK_AS_PAID` reads
   * them.
   */
  isAvailable: (
    subscription: ActionSubscription,
    paymentStatus?: string | null,
    chargeDate?: string | null,
  ) => boolean;
  /**
   * `appName` is passed in because the label of `DELETE_INACTIVE` contains it.
   */
  getLabel: (subscription: ActionSubscription, appName: string) => string;
}

/**
 * A ticket with the status "cancelled" no longer counts, so the user can ask for a cancellation
 * again.
 */
const isBeingCancelled = ({ cancellationTicket: ticket }: ActionSubscription): boolean =>
  ticket !== null && ticket.status !== 'cancelled';

const getEditLabel = ({ has_active_trial: isTrial }: ActionSubscription): string =>
  isTrial ? 'Edit free trial' : 'Edit details';

export const SUBSCRIPTION_ACTIONS: SubscriptionAction[] = [
  {
    id: SubscriptionActionId.MARK_AS_PAID,
    icon: 'checkCircle',
    // Needs a charge date, because without one there is no particular payment to mark. A submitted
    // payment is excluded separately from a paid one.
    isAvailable: ({ active, isIncome }, status, chargeDate) =>
      active &&
      !isIncome &&
      Boolean(chargeDate) &&
      !isSubscriptionPaid(status) &&
      status !== 'payment_submitted',
    getLabel: () => 'Mark as paid',
  },
  { id: SubscriptionActionId.EDIT, isAvailable: ({ manual }) => !manual, getLabel: getEditLabel },
  {
    id: SubscriptionActionId.EDIT_MANUAL,
    // The exact opposite of the condition for `EDIT`, so one of the two edit actions is available
    // and never both. Their labels are the same, but their ids let the caller handle them
    // differently.
    isAvailable: ({ manual }) => manual,
    getLabel: getEditLabel,
  },
  {
    id: SubscriptionActionId.CANCEL_SUBSCRIPTION,
    isAvailable: (subscription) => subscription.isCancellable && !isBeingCancelled(subscription),
    getLabel: () => 'Cancel this for me',
  },
  {
    id: SubscriptionActionId.LOWER_THIS_BILL,
    // A missing negotiation counts as not active, so a negotiable bill that was never submitted
    // gets this action.
    isAvailable: ({ isNegotiable, negotiation }) => isNegotiable && !negotiation?.isActive,
    getLabel: () => 'Lower this bill',
  },
  {
    id: SubscriptionActionId.MANAGE_BUNDLED_SUBSCRIPTION,
    isAvailable: ({ bundledSubscriptionType: store }) => store !== null,
    getLabel: () => 'Manage Subscriptions',
  },
  {
    id: SubscriptionActionId.MANAGE_SUBSCRIPTION,
    isAvailable: () => false,
    getLabel: () => 'Manage subscription',
  },
  {
    id: SubscriptionActionId.NOT_RECOGNIZED_BY_USER,
    // Manual subscriptions are left out here, although they can still be removed from the list.
    isAvailable: ({ active, manual }) => active && !manual,
    getLabel: () => 'I don’t recognize this',
  },
  {
    id: SubscriptionActionId.REMOVE_FROM_LIST,
    icon: 'delete',
    isAvailable: ({ active }) => active,
    getLabel: () => 'Remove from list',
  },
  {
    id: SubscriptionActionId.ACTIVATE,
    // Inactive subscriptions get this action and `DELETE_INACTIVE`, in place of the removal
    // offered for active ones.
    isAvailable: ({ active }) => !active,
    getLabel: () => 'Mark as active',
  },
  {
    id: SubscriptionActionId.DELETE_INACTIVE,
    isAvailable: ({ active }) => !active,
    getLabel: (_, appName) => `Delete from ${appName}`,
  },
];
