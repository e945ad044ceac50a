/*
 * Reports which service the user chose to cancel, spelling out missing details so that the event
 * can also be sent without a service.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { CancellableServiceFragment } from '../CancellationTarget.generated';

export const trackCancellationServiceSelected = ({
  selectedSubscription,
  service,
}: {
  /**
   * The subscription search passes false here.
   */
  selectedSubscription: boolean;
  /**
   * With null, the name, id and contact fields become "unknown" and is_cancellable becomes false,
   * while cancel_method stays undefined.
   */
  service: CancellableServiceFragment | null;
}): void =>
  trackEvent('Cancellation Service Selected', {
    selected_subscription: selectedSubscription,
    service_name: service?.name ?? 'unknown',
    service_id: service?._id ?? 'unknown',
    cancel_method: service?.cancel_method,
    is_cancellable: service?.cancellable ?? false,
    cancel_phone: service?.phone_number ?? 'unknown',
    cancel_email: service?.support_email ?? 'unknown',
  });
