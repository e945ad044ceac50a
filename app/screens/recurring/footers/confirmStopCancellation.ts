/*
 * Asks the user to confirm before a running cancellation is aborted, and tracks both the press and
 * how the alert was closed. Only the "Yes" button sends the abort request.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { handleMutationError } from '~/graphql/handleMutationError';
import { requestCancelAbort } from '~/mutations/cancellation/requestCancelAbort';
import { showAlert } from '~/navigation/helpers/showAlert';

export function confirmStopCancellation(
  subscriptionId: string,
  serviceName: string,
): Promise<void> {
  // Shared by `stop` and `onDismiss`. It is set before the request starts, so the closing event
  // reports the user's choice, even if the request is still running or fails.
  let didStop = false;
  const stop = async (): Promise<void> => {
    didStop = true;
    await requestCancelAbort({ subscriptionId }).catch(handleMutationError);
  };

  trackEvent('Bill Negotiation Stop Cancel Pressed', { serviceName });
  return showAlert({
    title: 'Are you sure you want to stop this Cancellation request?',
    message: `We will stop the Cancellation in progress for ${serviceName || 'this subscription'} and you may continue to be charged.`,
    buttons: [
      { text: 'Yes, stop Cancellation', variant: 'primary', onPress: stop },
      { text: 'No, continue Cancellation', variant: 'secondary' },
    ],
    onDismiss: () =>
      trackEvent('Bill Negotiation Stop Cancel Modal Closed', { serviceName, didStop }),
  });
}
