/*
 * Shows an alert that a negotiation for this provider was already submitted. If the bill is not
 * yet protected, the alert also offers to turn on the ongoing monitoring, and otherwise it can
 * only be closed.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { handleMutationError } from '~/graphql/handleMutationError';
import { toggleProtection } from '~/mutations/billNegotiation/toggleProtection';
import { showAlert } from '~/navigation/helpers/showAlert';

const CLOSE = { text: 'Close', variant: 'secondary', closeOnPress: true };

export function showAlreadySubmitted(name: string, subscriptionId: string, isProtected: boolean) {
  const turnOn = () => {
    trackEvent('FendWell Bill Negotiation Toggled On', { subscriptionId });
    // The button does not wait for this request (`shouldWait` is false), so a failure is handled
    // here and not by the alert.
    return toggleProtection({
      protectionType: 'bill_negotiation',
      enabled: true,
      nodeId: subscriptionId,
    }).catch(handleMutationError);
  };
  void showAlert({
    title: `You have already submitted a negotiation for ${name}`,
    message: isProtected
      ? 'You have FendWell enabled so we’re already monitoring your bill and will automatically renegotiate for the best rates.'
      : 'For continued bill monitoring turn on FendWell',
    buttons: isProtected
      ? [CLOSE]
      : [
          { text: 'Turn on FendWell', variant: 'primary', shouldWait: false, onPress: turnOn },
          CLOSE,
        ],
  });
}
