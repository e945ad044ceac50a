/*
 * Follows a provider sign-in from its first known status to one of three outcomes: success, a
 * request for a further code, or an error message. `follow` decides what a status means and
 * schedules the next request, and `look` makes that request and passes the answer back to
 * `follow`. The two call each other through one shared timer, so at most one request or timer is
 * pending at a time. The poll count and the count of failures in a row travel as arguments, while
 * `timer` and `isStopped` belong to one call of `pollLinkBillStatus`.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type {
  LinkedSubscription,
  LinkedSubscriptionPurpose,
  MfaChallenges,
} from '~/graphql/schema.generated';
import { logger } from '~/utilities/logger/logger';
import { PollLinkBillStatusDocument } from './PollLinkBillStatus.generated';

export interface LinkedBill {
  id: string;
  service?: { id: string; name: string } | null;
}

export interface LinkCallbacks {
  onSuccess: () => void;
  onMFA: (subscription: LinkedBill, mfaChallenges: MfaChallenges) => void;
  onError: (message: string) => void;
}

export interface BillLink {
  subscription: LinkedBill;
  status: LinkedSubscription;
  purpose: LinkedSubscriptionPurpose;
}

export const UNEXPECTED_ERROR = 'An unexpected error occurred. Please try again.';

const BillMasterAccountPollingStatuses = ['waiting', 'waiting_auth', 'refreshing'];
const FIRST_WAIT_MS = 15_000;
const WAIT_MS = 5000;
/**
 * Counts failures in a row, because a successful request sets the count back to 0. If the first
 * three requests fail, they start about 15, 25 and 35 seconds in, plus response times, and
 * `onError` follows 5 seconds after the third failure.
 */
const MOST_FAILED_LOOKS = 3;

function requireChallenges({ mfaChallenges }: LinkedSubscription): MfaChallenges {
  if (!mfaChallenges) throw new Error('requires_mfa status requires a non-null mfaChallenges');
  return mfaChallenges;
}

/**
 * Throws for every unusable answer, so that `look` counts it as a failed request. The challenges
 * are checked here too, because a throw inside `follow` would come after the `try` block and would
 * not be retried.
 */
async function getStatus(subscriptionId: string, purpose: LinkedSubscriptionPurpose) {
  const { data, error } = await executeGraphQLQuery(
    PollLinkBillStatusDocument,
    { subscriptionId, purpose },
    { requestPolicy: 'network-only' },
  );
  if (error) throw error;
  const status = data?.node?.__typename === 'Subscription' ? data.node.linkedSubscription : null;
  if (!status) throw new Error('Subscription.linkedSubscription should not be null on polling');
  if (status.status === 'requires_mfa') requireChallenges(status);
  return status;
}

/**
 * Polls the status of a sign-in to a bill provider until there is a result. Returns a function that
 * stops polling, after which no callback is called.
 */
export function pollLinkBillStatus({
  subscription,
  status: first,
  purpose,
  onSuccess,
  onMFA,
  onError,
}: BillLink & LinkCallbacks): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  async function look(last: LinkedSubscription, pollCount: number, errorCount: number) {
    let status: LinkedSubscription;
    try {
      status = await getStatus(subscription.id, purpose);
    } catch (error) {
      // `clearTimeout` cannot cancel a request that is already running, so the flag is checked
      // once the request has ended.
      if (isStopped) return;
      logger.warn('pollLinkBillStatus error', { error });
      trackEvent('Bill Negotiation pollLinkBillStatus Error', {
        errorCount: errorCount + 1,
        ...(pollCount > 0 && { pollCount }),
      });
      // Goes back through `follow` with the last good status, which waits another 5 seconds before
      // it asks again. Requests after a failure are therefore 10 seconds apart, not 5.
      timer = setTimeout(() => follow(last, pollCount + 1, errorCount + 1), WAIT_MS);
      return;
    }
    if (!isStopped) follow(status, pollCount + 1, 0);
  }

  function follow(link: LinkedSubscription, pollCount: number, errorCount: number) {
    if (link.status === 'ok') onSuccess();
    else if (link.status === 'requires_mfa') onMFA(subscription, requireChallenges(link));
    else if (
      BillMasterAccountPollingStatuses.includes(link.status) &&
      errorCount < MOST_FAILED_LOOKS
    ) {
      timer = setTimeout(
        () => void look(link, pollCount, errorCount),
        pollCount ? WAIT_MS : FIRST_WAIT_MS,
      );
    } else onError(link.errors[0] ?? UNEXPECTED_ERROR);
  }

  // If the first status is already final, a callback runs here, before the caller has received the
  // stop function.
  follow(first, 0, 0);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}
