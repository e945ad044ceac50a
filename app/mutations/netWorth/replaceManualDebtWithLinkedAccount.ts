/*
 * Defines the mutation that puts a linked account in place of a manual debt. A repeat after a lost
 * response carries the same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { ReplaceManualDebtWithLinkedAccountDocument } from './ReplaceManualDebtWithLinkedAccount.generated';

export const replaceManualDebtWithLinkedAccount = createMutation(() => ({
  query: ReplaceManualDebtWithLinkedAccountDocument,
  wrap: (run) => onlyOnce('replaceManualDebtWithLinkedAccount')(run),
}));
