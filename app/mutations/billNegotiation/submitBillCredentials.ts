/*
 * Records an analytics event and then sends the SubmitBillCredentials mutation.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { createMutation } from '~/graphql/createMutation';
import type { SubmitBillCredentialsInput } from '~/graphql/schema.generated';
import { SubmitBillCredentialsDocument } from './SubmitBillCredentials.generated';

const send = createMutation(() => SubmitBillCredentialsDocument);

/**
 * The service name is split off for analytics and is not part of the input that is sent.
 */
export function submitBillCredentials({
  serviceName,
  ...input
}: SubmitBillCredentialsInput & { serviceName?: string | null | undefined }) {
  // Tracked before sending, so attempts whose request later fails are counted too.
  trackEvent('Bill Negotiation Submit Credentials', { service_name: serviceName ?? null });
  return send(input);
}
