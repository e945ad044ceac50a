/*
 * Asks the server again and again how an automated login is going, and turns the verdict into
 * navigation, an error or another wait. `pollMFA` supplies the callbacks and starts the first
 * check; each check either ends the chain or hands a timer for the next one to the caller, who can
 * clear it. The caller also provides `isClosed`, which is read after each response, because a
 * request in flight is not stopped by clearing the timer.
 */
import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getFragment } from '~/graphql/getFragment';
import {
  ALMOST_DONE_MS,
  getEventProps,
  judgeRunState,
  POLL_INTERVAL_MS,
  type RunState,
} from '~/models/cancellation/runState';
import type { NavigationTo } from '~/navigation/helpers/cancellation/cancellationParams';
import { logger } from '~/utilities/logger/logger';
import { RunError } from './errorLines';
import {
  AutomationRunStateFragmentDoc,
  CancellationTicketAutomationRunStateDocument,
} from './Request.generated';

export const FIRST_STATUS = 'This can take up to a minute';

interface Watcher {
  setStatusText: (text: string) => void;
  setComponentTimeout: (timer: ReturnType<typeof setTimeout>) => void;
  /** Whether the screen has closed. A response that arrives after that is ignored. */
  isClosed: () => boolean;
  reliableForNMI: boolean;
  forConfirmationPrompt?: boolean | undefined;
}

interface Poll extends Watcher {
  subscriptionId: string;
  /**
   * Milliseconds waited between checks so far. It starts at 0 and grows by `POLL_INTERVAL_MS` per
   * check; the time that the requests take is not counted.
   */
  pollTime: number;
  onSuccess: () => void;
  onError: (run: RunState) => void;
  onMFA: () => void;
}

/**
 * `network-only` skips the cache, which would otherwise repeat the state of an earlier check.
 */
const queryCancellationTicketAutomationRunState = (subscriptionId: string) =>
  executeGraphQLQuery(
    CancellationTicketAutomationRunStateDocument,
    { subscriptionId },
    { requestPolicy: 'network-only' },
  );

/**
 * Makes one check. The promise settles after that check and not at the end of the chain, so
 * `pollMFA` catches a failure of the first check, while later ones are caught in `continueToPoll`.
 */
async function pollCancellationTicketAutomationRunState(poll: Poll): Promise<void> {
  const { subscriptionId, pollTime } = poll;
  const { data } = await queryCancellationTicketAutomationRunState(subscriptionId);
  if (poll.isClosed()) return;
  // A failed query also ends up here, because its result has an error and no data.
  if (data?.node?.__typename !== 'Subscription') {
    logger.error('pollCancellationTicketAutomationRunState no subscription found', {
      subscriptionId,
      pollTime,
    });
    throw new Error('No subscription found. This should never happen');
  }
  if (pollTime > ALMOST_DONE_MS) poll.setStatusText('Almost done...');
  const automationRunState = getFragment(
    AutomationRunStateFragmentDoc,
    data.node.cancellationTicket?.automationRunState,
  );
  const seen = { ...poll, automationRunState };
  if (automationRunState) trackEvent('Cancellation Bot Run', getEventProps(seen));

  // Runs from a timer, where no caller could catch a rejection, so it handles its own.
  const continueToPoll = () =>
    void pollCancellationTicketAutomationRunState({
      ...poll,
      pollTime: pollTime + POLL_INTERVAL_MS,
    }).catch((error: unknown) => {
      logger.error('CancelSubscription.continueToPoll caught error', {
        subscriptionId,
        pollTime,
        error,
      });
      poll.onSuccess();
    });
  // Keyed by the verdicts of `judgeRunState`. Just the chosen entry runs, so a timer is set for
  // `again` and for no other verdict.
  const outcomes = {
    error: () => poll.onError(automationRunState ?? {}),
    mfa: poll.onMFA,
    success: poll.onSuccess,
    again: () => poll.setComponentTimeout(setTimeout(continueToPoll, POLL_INTERVAL_MS)),
  };
  outcomes[judgeRunState(seen)]();
}

export type RunNavigation = NavigationTo<'HandleMFA' | 'Success' | 'NotCancellable'>;

export interface PollMFAArgs extends Watcher, RunNavigation {
  subscription: { id: string; _id: number } | null | undefined;
  resetPasswordUrl: string | null | undefined;
  setVerifyingCredentials: (isVerifying: boolean) => void;
  setError: (node: ReactNode) => void;
}

/**
 * Watches the automated login to the provider, then opens the next screen or shows an error. If the
 * login's status cannot be loaded, opens the success screen, because our team continues the
 * cancellation anyway.
 */
export async function pollMFA(args: PollMFAArgs): Promise<void> {
  const { subscription, resetPasswordUrl } = args;
  const onSuccess = () => {
    if (!args.isClosed())
      args.navigateToCancelSubscriptionSuccess({ subscriptionId: subscription?._id });
  };
  // Without a subscription there is no id to ask about, so the params get an undefined
  // `subscriptionId`.
  if (!subscription) {
    logger.error('CancelSubscription.pollMFA null subscription');
    return onSuccess();
  }
  const subscriptionId = subscription._id;
  const stop = () => {
    args.setVerifyingCredentials(false);
    args.setStatusText(FIRST_STATUS);
  };
  try {
    await pollCancellationTicketAutomationRunState({
      ...args,
      subscriptionId: subscription.id,
      pollTime: 0,
      onSuccess,
      onMFA() {
        stop();
        args.navigateToCancelSubscriptionHandleMFA({ subscriptionId });
      },
      onError(run) {
        // Returns before `stop`, so the progress text stays in place while the other screen opens.
        if (run.loginResult === 'thirdPartyLogin') {
          return args.navigateToCancelSubscriptionNotCancellable({
            subscriptionId,
            type: 'unsupportedSubscriptionOrService',
            enableBackNavigation: false,
          });
        }
        stop();
        args.setError(<RunError run={run} resetPasswordUrl={resetPasswordUrl} />);
      },
    });
  } catch (error) {
    logger.error('caught error in CancelSubscription.pollMFA', {
      subscriptionId: subscription.id,
      error,
    });
    onSuccess();
  }
}
