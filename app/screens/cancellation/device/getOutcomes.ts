/*
 * Turns what happens on the provider's page into mutations, navigation, alerts and analytics
 * events for one subscription. A successful login first reports the start of the cancellation to
 * our service, and a rejected start leaves for the not-cancellable screen. The other login results
 * report nothing and lead the user back to the sign-in. Cancel results and script errors go
 * through `finish`, which reports the result, then leaves the screen, then offers a new report if
 * a canceled charge could stay on the list.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { handleMutationError } from '~/graphql/handleMutationError';
import type {
  DeviceAssistedActionType,
  DeviceAssistedCancellationResult,
} from '~/graphql/schema.generated';
import { deviceAssistedCancellationCompleted } from '~/mutations/cancellation/deviceAssistedCancellationCompleted';
import { deviceAssistedCancellationStarted } from '~/mutations/cancellation/deviceAssistedCancellationStarted';
import { userCancelled } from '~/mutations/recurring/userCancelled';
import type {
  DeviceAssistedParams,
  NavigationTo,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import type { Action } from './messages';
import type { OnMessageOptions } from './useOnMessage';

export type OutcomeLeads = NavigationTo<'Success' | 'NotCancellable' | 'AlreadyCancelled'>;

interface Screen extends OutcomeLeads {
  params: DeviceAssistedParams;
  onSignedIn: () => void;
  /**
   * A function and not a value, because the user can close the screen while a mutation is pending.
   * It is read after the `await`, just before navigating.
   */
  isClosed: () => boolean;
}

/**
 * The names end up in analytics events as well as in logs, so a changed name also changes the
 * event: `alreadyCancelled` is sent as `Cancellation Device Assisted Already Cancelled`.
 */
const OUTCOME_NAMES: Record<DeviceAssistedCancellationResult, string> = {
  success: 'Success',
  failure: 'Failure',
  alreadyCancelled: 'Already Cancelled',
  freeAccount: 'Free Account',
  thirdPartyBilling: 'Third Party Billing',
};

/** Replaces the colon in action types, because the names in the API cannot contain one. */
const forApi = (actions: Action[]) =>
  actions.map((action) => ({
    ...action,
    type: action.type.replace(':', '_') as DeviceAssistedActionType,
  }));

/** Returns a callback for each result that the provider's page can report. */
export function getOutcomes({
  params,
  onSignedIn,
  isClosed,
  ...go
}: Screen): Omit<OnMessageOptions, 'webviewRef' | 'startUri'> {
  // The two subscription IDs are not interchangeable: the mutations take `globalSubscriptionId`,
  // while navigation, logs and analytics take `subscriptionId`.
  const { globalSubscriptionId, subscriptionId, serviceId, displayName, userId } = params;

  const giveUp = () =>
    go.navigateToCancelSubscriptionNotCancellable({
      subscriptionId,
      serviceId,
      type: 'unsupportedSubscriptionOrService',
      enableBackNavigation: false,
    });

  /**
   * Lets the user report the result again, so that the canceled charge does not stay in the app's
   * list.
   */
  function offerToReportAgain(report: () => Promise<unknown>): void {
    // After ten minutes, the service no longer accepts the report. `userCancelled` still removes
    // the charge from the list.
    const reportAgain = () =>
      report()
        .catch(() => userCancelled({ subscriptionId: globalSubscriptionId }))
        .catch(() => offerToReportAgain(report));
    // The alert comes back when both the report and `userCancelled` fail, so the user can try
    // again as often as needed. `Not Now` has no handler and ends the loop.
    void showAlert({
      title: `${displayName} is still on your list`,
      message: `It’s canceled at ${displayName}, but we couldn’t update your recurring charges.`,
      buttons: [
        { text: 'Try Again', variant: 'primary', shouldWait: false, onPress: reportAgain },
        { text: 'Not Now', variant: 'secondary' },
      ],
    });
  }

  /**
   * Reports the result to our service. Even if the report fails, the user sees the result, because
   * the cancellation at the provider has already ended.
   */
  async function finish(
    result: DeviceAssistedCancellationResult,
    actions: Action[],
    leave: () => void,
  ) {
    const name = OUTCOME_NAMES[result];
    // Logs and analytics keep the original types, such as `goTo:url`, while the report sends
    // `goTo_url`.
    const actionsPerformed = JSON.stringify(actions);
    const report = () =>
      deviceAssistedCancellationCompleted({
        globalSubscriptionId,
        result,
        actionsPerformed: forApi(actions),
      });
    let isReported = true;
    try {
      await report();
    } catch (error) {
      isReported = false;
      logger.error(`Failed to transition device-assisted ticket to ${name.toLowerCase()}`, {
        subscriptionId,
        actionsPerformed,
        error,
      });
    }
    if (!isClosed()) leave();
    // For the other three results, the alert would wrongly say that the subscription is canceled,
    // and `userCancelled` could remove a charge that goes on.
    const hasEnded = result === 'success' || result === 'alreadyCancelled';
    // Runs after `leave`, and even on a closed screen, because the list is out of date either way.
    if (hasEnded && !isReported) offerToReportAgain(report);
    trackEvent(`Cancellation Device Assisted ${name}`, {
      subscriptionId,
      serviceId,
      userId,
      serviceName: displayName,
      actionsPerformed,
    });
  }

  function startOver(title: string, message: string, resetLoginFlow: () => void) {
    // Clears the stored login result. Without this, the message handler would ignore the result of
    // the next attempt.
    resetLoginFlow();
    void showAlert({ title, message });
  }

  return {
    async onLoginSuccess({ actionsPerformed }) {
      onSignedIn();
      try {
        await deviceAssistedCancellationStarted({
          globalSubscriptionId,
          actionsPerformed: forApi(actionsPerformed),
        });
      } catch (error) {
        if (!isClosed()) giveUp();
        handleMutationError(error, {
          alertMessage: `Nothing was changed at ${displayName}. Please try again.`,
        });
        // Lets the message handler tell the page that the start failed. If the error ended here,
        // the handler would treat the start as successful.
        throw error;
      }
    },
    onLoginFailure: ({ resetLoginFlow }) =>
      startOver(
        'That login didn’t work',
        `Check your ${displayName} login and sign in again.`,
        resetLoginFlow,
      ),
    onLoginRedirected: ({ resetLoginFlow }) =>
      startOver(
        `Sign in with your ${displayName} login`,
        'We can’t cancel if you sign in through another company.',
        resetLoginFlow,
      ),
    // The login starts over when the user continues from the sheet, not when the sheet opens.
    onLoginResetPassword: ({ resetLoginFlow }) =>
      void openModal(Route.AppModal_ResetServicePasswordSheet, { onContinue: resetLoginFlow }),
    onCancelSuccess: ({ actionsPerformed }) =>
      finish('success', actionsPerformed, () =>
        go.navigateToCancelSubscriptionSuccess({
          subscriptionId,
          displayName,
          title: 'All done!',
          subtitle: `Your ${displayName} subscription has been canceled.`,
        }),
      ),
    // The values in `data` come from the page and have no known type, so anything but a string
    // becomes null, for example the number `1234`.
    onCancelAlreadyCancelled: ({ actionsPerformed, data: { serviceAvailableUntil: until } }) =>
      finish('alreadyCancelled', actionsPerformed, () =>
        go.navigateToCancelSubscriptionAlreadyCancelled({
          serviceAvailableUntil: typeof until === 'string' ? until : null,
        }),
      ),
    onCancelFailure: ({ actionsPerformed }) => finish('failure', actionsPerformed, giveUp),
    onCancelFreeAccount: ({ actionsPerformed }) => finish('freeAccount', actionsPerformed, giveUp),
    onCancelThirdPartyBilling: ({ actionsPerformed }) =>
      finish('thirdPartyBilling', actionsPerformed, giveUp),
    onFailure: () => void finish('failure', [], giveUp),
  };
}
