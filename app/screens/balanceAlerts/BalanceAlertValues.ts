/*
 * The complete draft of a balance alert, which the form edits and passes on for saving.
 */
import type { BalanceAlertDirection } from '~/graphql/schema.generated';
import type { BalanceAlertAccountFragment } from './BalanceAlertAccount.generated';

export interface BalanceAlertValues {
  account: BalanceAlertAccountFragment;
  direction: BalanceAlertDirection;
  /** In cents. */
  amount: number;
  active: boolean;
}
