/*
 * Handles the extra verification step of linking a bill. The answers go to the server, and the
 * link hook then reports success, another round of challenges or a failure. A waiting screen opens
 * on top for each submission, so the callbacks that stay on this screen must close it again.
 */
import { useState } from 'react';
import type {
  LinkedSubscriptionPurpose,
  MfaChallenges,
  MfaResponseInput,
} from '~/graphql/schema.generated';
import { submitBillMFA } from '~/mutations/billNegotiation/submitBillMFA';
import {
  trackBillNegotiationLoginFailed,
  trackBillNegotiationLoginSuccess,
  trackBillNegotiationMFARequest,
} from '~/mutations/billNegotiation/trackBillNegotiationLoginEvent';
import { showAlert } from '~/navigation/helpers/showAlert';
import { MFAChallenges } from './MFAChallenges';
import type { LinkedBill } from './pollLinkBillStatus';
import { useBillLink } from './useBillLink';

export interface MFAParams {
  subscription: LinkedBill;
  mfaChallenges: MfaChallenges;
  purpose: LinkedSubscriptionPurpose;
  /**
   * If absent, a failure shows an alert and goes to the fork screen instead.
   */
  onError?: (message: string) => void;
}

interface Props {
  routeParams: MFAParams;
  onSuccess: () => void;
  onMFASubmit: () => void;
  navigateToBillNegotiationFork: () => void;
  /** Closes the waiting screen that `onMFASubmit` has opened. */
  goBack: () => void;
}

/**
 * Strips spaces that come with typing or pasting, so " 123456 " is sent as "123456". A
 * confirmation's true is not text and passes unchanged.
 */
const trim = (answer: MfaResponseInput) =>
  typeof answer.response === 'string' ? { ...answer, response: answer.response.trim() } : answer;

export function LinkBillMFAScreenPolling({
  routeParams: { subscription, mfaChallenges, purpose, onError },
  onSuccess,
  onMFASubmit,
  navigateToBillNegotiationFork,
  goBack,
}: Props) {
  // The route supplies only the first round. Later rounds replace it in state, without a new
  // screen.
  const [{ mfaRequestId, challenges }, setCurrent] = useState(mfaChallenges);
  const [error, setError] = useState<string | null>(null);
  const { isProcessing, start } = useBillLink();
  const { service } = subscription;
  if (!service) throw new Error(`No service for Subscription#${subscription.id}`);
  if (challenges.length === 0) throw new Error('LinkBillMFAScreen requires mfaChallenges object');
  const event = {
    serviceNodeId: service.id,
    serviceName: service.name,
    screenName: 'LinkBillMFAScreenPolling',
  };

  const submit = (answers: MfaResponseInput[]) =>
    void start({
      async send() {
        setError(null);
        // Opens the waiting screen before the request, so the user sees it during the request too.
        onMFASubmit();
        const { data } = await submitBillMFA({
          subscriptionId: subscription.id,
          mfaRequestId,
          mfaResponses: answers.map(trim),
          purpose,
        });
        const status = data?.submitBillMFA?.billMasterAccountStatus;
        if (!status) throw new Error('submitBillMFA returned a null billMasterAccountStatus');
        return { subscription, status, purpose };
      },
      // The answers did not go through, so the same challenges remain and the user can try again
      // here. An error in onError, by contrast, leaves this screen.
      onNotSent(message) {
        setError(message);
        goBack();
      },
      onMFA(_, next) {
        // Replaced before going back, so the new challenges are in place when the waiting screen
        // closes.
        setCurrent(next);
        trackBillNegotiationMFARequest({
          ...event,
          additionalData: { mfaTypes: next.challenges.map(({ type }) => type) },
        });
        goBack();
      },
      onSuccess() {
        onSuccess();
        trackBillNegotiationLoginSuccess(event);
      },
      onError(errorMessage) {
        trackBillNegotiationLoginFailed({ ...event, additionalData: { errorMessage } });
        if (onError) onError(errorMessage);
        else {
          void showAlert({ title: 'Error', message: errorMessage });
          navigateToBillNegotiationFork();
        }
      },
    });

  // The key changes with each request ID, which remounts the form. Its inputs are then built from
  // the new challenges, and no old answers remain.
  return (
    <MFAChallenges
      key={mfaRequestId}
      challenges={challenges}
      handleSubmit={submit}
      isProcessing={isProcessing}
      serviceName={service.name}
      error={error}
    />
  );
}
