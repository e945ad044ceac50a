/*
 * Handles what happens when the user leaves the flow through the close button. One factory returns
 * a handler that reports giving up to analytics and support chat; the other returns one that first
 * asks for confirmation, then closes the modal and runs the first handler.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { BILL_NEGOTIATIONS_SUCCESS_RATE_MESSAGE } from '~/components/billNegotiation/marketingFigures';
import { showAlert } from '~/navigation/helpers/showAlert';
import { supportChat } from '~/platform/supportChat/supportChat';

interface Exit {
  screenName: string;
  serviceName: string | null | undefined;
  /** If true, closing the flow is not tracked as giving up. */
  success?: boolean;
}

export const createExitOnClose =
  ({ screenName, serviceName = null, success = false }: Exit) =>
  () => {
    if (success) return;
    trackEvent('Bill Negotiation Bailed', {
      service: serviceName,
      service_name: serviceName,
      screen_name: screenName,
      type: 'BN',
    });
    supportChat.logEvent('Bill Negotiation Bailed', { service: serviceName });
  };

export const createCancelBillNegotiationAlert =
  (exit: Exit, closeModal: () => Promise<void>) => () =>
    void showAlert({
      title: 'Are you sure you want to cancel this Bill Negotiation request?',
      message: `Our team of experts have ${BILL_NEGOTIATIONS_SUCCESS_RATE_MESSAGE} success rate in lowering bills like this. Any progress you’ve made will be lost.`,
      buttons: [
        {
          text: 'Cancel Bill Negotiation',
          variant: 'warning',
          shouldWait: false,
          // Closing is started but not awaited, so the exit is tracked right away, without
          // depending on the modal having finished closing. Choosing 'Go back' tracks nothing.
          onPress: () => {
            void closeModal();
            createExitOnClose(exit)();
          },
        },
        { text: 'Go back', variant: 'secondary', closeOnPress: true },
      ],
    });
