/*
 * Sends the user's MFA answers for a cancellation and then records an analytics event.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { createMutation } from '~/graphql/createMutation';
import type { SubmitUserMfaPromptsInput } from '~/graphql/schema.generated';
import { SubmitUserMfaPromptsDocument } from './SubmitUserMFAPrompts.generated';

const send = createMutation(() => SubmitUserMfaPromptsDocument);

export async function submitUserMFAPrompts(input: SubmitUserMfaPromptsInput) {
  // Awaited before tracking, so a rejected request reaches the caller and no submitted event is
  // recorded.
  const result = await send(input);
  trackEvent('Cancellation Bot Run', { status: 'MFA Answer Submitted', mfaType: 'Input' });
  return result;
}
