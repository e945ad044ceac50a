/*
 * Maps each action on a recurring charge to a handler. `onSelectAction` packs its arguments into
 * one `Selection` and looks the handler up in `HANDLERS` when the returned function runs. Some
 * handlers open a modal or a link at once, while those that change the charge directly go through
 * `promptForAction`. In the latter, the request and everything that depends on its success sit
 * inside `action`, so a rejection skips the success toast and leads to the prompt's error message.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { deleteSubscription } from '~/mutations/recurring/deleteSubscription';
import { markSubscriptionActive } from '~/mutations/recurring/markSubscriptionActive';
import { markSubscriptionPaid } from '~/mutations/recurring/markSubscriptionPaid';
import { markSubscriptionUserNotRecognized } from '~/mutations/recurring/markSubscriptionUserNotRecognized';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { formatDate } from '~/utilities/dates/formatDate';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { closeSubscriptionDetail } from './closeSubscriptionDetail';
import { promptForAction } from './promptForAction';
import { capitalizeServiceType } from './serviceTypeWords';
import { showSubscriptionSuccessToast } from './showSubscriptionSuccessToast';
import { type ActionSubscription, SubscriptionActionId } from './SUBSCRIPTION_ACTIONS';

/**
 * What a handler may need, gathered once so that handlers share one signature. Each takes only the
 * fields it uses.
 */
interface Selection {
  subscription: ActionSubscription;
  subscriptionId: string;
  name: string;
  /**
   * Where the user started from. `cancel` and `lower` record it as the entry point.
   */
  source: string;
  appName: string;
  conversionScreen: string;
  /**
   * Only `markPaid` reads this.
   */
  chargeDate: string | null | undefined;
}

/**
 * The result is `unknown` because some handlers return what the navigation helpers return and
 * others return nothing.
 */
type Handler = (selection: Selection) => unknown;

/**
 * The two modals identify the charge differently: the trial one by `id`, the general one by `_id`.
 * Swapping them would pass the wrong kind of id.
 */
const edit: Handler = ({ subscription: { id, _id, has_active_trial: isTrial } }) =>
  isTrial
    ? openModal(Route.AppModal_EditFreeTrial, { subscriptionId: id })
    : openModal(Route.AppModal_EditSubscription, { subscriptionId: _id });

/**
 * The funnel start and the entry point are recorded before the modal opens, so they are in place
 * when its screen starts.
 */
const cancel: Handler = ({ subscription, source: entryPoint, conversionScreen }) => {
  trackFunnelStart({ entryPoint, feature: 'SubscriptionCancellation' });
  setEntryPoint({ cancelSubscription: entryPoint });
  return openModal(Route.AppModal_CancelSubscription, {
    mode: 'default',
    subscription,
    conversionScreen,
  });
};

/**
 * Follows the same order as `cancel`, but leaves the choice of route and mode to
 * `openBillNegotiationIntro`.
 */
const lower: Handler = ({ subscription, source: entryPoint, conversionScreen }) => {
  trackFunnelStart({ entryPoint, feature: 'BillNegotiation' });
  setEntryPoint({ billNegotiation: entryPoint });
  return openBillNegotiationIntro({ subscription, conversionScreen });
};

const markPaid: Handler = ({ subscriptionId, name, chargeDate }) => {
  // Shared by the question and the success toast, so both name the same charge: “Gym” with the
  // date 2027-02-28 gives “Gym for February 28”.
  const charge = `${name} for ${formatDate(chargeDate ?? '', 'MMMM d')}`;
  promptForAction({
    title: 'Mark as paid?',
    message: `We’ll show ${charge} as paid. This doesn’t make a payment.`,
    errorMessage: `We couldn’t mark ${name} as paid. Please try again.`,
    yesText: 'Yes, it’s paid',
    // Runs only after the user confirms. The toast has to follow the awaited request, or it would
    // report a payment mark that may still fail.
    action: async () => {
      await markSubscriptionPaid({ subscriptionId, chargeDate });
      showSubscriptionSuccessToast({ title: 'Marked as Paid', message: `${charge} is paid.` });
    },
  });
};

/**
 * Unlike the removals, this leaves the detail screen open, since the charge goes on existing.
 */
const activate: Handler = ({ subscription, subscriptionId, name }) =>
  promptForAction({
    title: 'Mark as active?',
    message: `${name} will be back on your list and in your upcoming charges.`,
    errorMessage: `We couldn’t mark ${name} as active. Please try again.`,
    yesText: 'Yes, it’s active',
    action: async () => {
      await markSubscriptionActive({ subscriptionId });
      showSubscriptionSuccessToast({
        title: `${capitalizeServiceType(subscription.service_type)} Activated`,
        message: `${name} is back on your list.`,
      });
    },
  });

/**
 * The common ending of both removals. Call it only after the request has succeeded, because it
 * closes the detail screen and tells the user that the charge is gone.
 */
function confirmRemoved({ subscription, subscriptionId, name }: Selection): void {
  closeSubscriptionDetail(subscriptionId);
  showSubscriptionSuccessToast({
    title: `${capitalizeServiceType(subscription.service_type)} Removed`,
    message: `${name} is no longer on your list.`,
  });
}

const markNotRecognized: Handler = (selection) =>
  promptForAction({
    title: `Don’t recognize ${selection.name}?`,
    message:
      'We’ll take it off your list. This doesn’t stop the charges: if you never agreed to them, contact your bank.',
    errorMessage: `We couldn’t remove ${selection.name}. Please try again.`,
    yesText: 'Yes, remove it',
    // The whole `selection` is handed on because `confirmRemoved` needs the id, the name and the
    // service type.
    action: async () => {
      await markSubscriptionUserNotRecognized({ subscriptionId: selection.subscriptionId });
      confirmRemoved(selection);
    },
  });

const deleteInactive: Handler = (selection) =>
  promptForAction({
    title: `Delete ${selection.name}?`,
    message: `${selection.appName} will no longer list it as recurring. Its transactions won’t be deleted.`,
    errorMessage: `We couldn’t delete ${selection.name}. Please try again.`,
    yesText: 'Yes, delete it',
    // Uses the same mutation as the delete answer in the removal modal, but asks with a prompt.
    action: async () => {
      await deleteSubscription({ subscriptionId: selection.subscriptionId });
      confirmRemoved(selection);
    },
  });

/**
 * Partial, so an action without an entry is possible. Running it does nothing and returns
 * undefined.
 */
const HANDLERS: Partial<Record<SubscriptionActionId, Handler>> = {
  [SubscriptionActionId.EDIT]: edit,
  [SubscriptionActionId.EDIT_MANUAL]: edit,
  [SubscriptionActionId.ACTIVATE]: activate,
  [SubscriptionActionId.CANCEL_SUBSCRIPTION]: cancel,
  [SubscriptionActionId.LOWER_THIS_BILL]: lower,
  [SubscriptionActionId.MARK_AS_PAID]: markPaid,
  [SubscriptionActionId.NOT_RECOGNIZED_BY_USER]: markNotRecognized,
  [SubscriptionActionId.DELETE_INACTIVE]: deleteInactive,
  // Asks nothing here: the modal lets the user pick the kind of removal.
  [SubscriptionActionId.REMOVE_FROM_LIST]: ({ subscription }) =>
    openModal(Route.AppModal_SubscriptionRemovalOptions, { subscription }),
  [SubscriptionActionId.MANAGE_BUNDLED_SUBSCRIPTION]: ({ subscription }) => {
    const url = subscription.bundledSubscriptionType?.storeUrl;
    // Without a store URL there is nothing to open, and the action ends quietly.
    return url && openExternalLink(url);
  },
};

/** Returns the action's handler. The caller runs it, for example after closing a sheet. */
export const onSelectAction =
  (
    id: SubscriptionActionId,
    subscription: ActionSubscription,
    source: string,
    appName: string,
    conversionScreen: string,
    chargeDate?: string | null,
  ) =>
  (): unknown =>
    HANDLERS[id]?.({
      subscription,
      subscriptionId: subscription.id,
      name: getSubscriptionName(subscription),
      source,
      appName,
      conversionScreen,
      chargeDate,
    });
