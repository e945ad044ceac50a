/*
 * Makes the function that sends the ReplaceManualDebtWithLinkedAccount mutation, without a wrap
 * step.
 */
import { createMutation } from '~/graphql/createMutation';
import { ReplaceManualDebtWithLinkedAccountDocument } from './ReplaceManualDebtWithLinkedAccount.generated';

export const replaceManualDebtWithLinkedAccount = createMutation(
  () => ReplaceManualDebtWithLinkedAccountDocument,
);
