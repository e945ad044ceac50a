import type { ServiceOrQuery } from '~/components/recurring/inputs/serviceAutocompleteConfig';
import type { NamedCharge } from '~/models/recurring/getSubscriptionName';
import type { AddManualSubscriptionMutation } from '~/mutations/recurring/AddManualSubscription.generated';
import type { AttachBillSearchQuery } from './ManualBill.generated';

/**
 * A group of the user's transactions that have the same name. None of them belongs to a recurring
 * charge yet.
 */
export type TransactionGroup = NonNullable<
  AttachBillSearchQuery['viewer']
>['transactionsWithoutSubscriptions'][number];

type CreatedBill = NonNullable<
  NonNullable<AddManualSubscriptionMutation['addManualSubscription']>['subscription']
>;

export interface ManualBillCreateParams {
  /** The initial text of the search. */
  initialValue?: string | undefined;
  /** Whether the user must confirm to continue without selecting transactions. */
  promptOnSkip?: boolean | undefined;
  showAttachTransactionsScreen?: boolean | undefined;
  onCreateManualBill?: ((bill: CreatedBill) => void) | undefined;
  /**
   * Called if the user selects a charge that already exists, even an inactive or removed one,
   * instead of adding a bill.
   */
  onSelectExisting?: ((bill: NamedCharge & { id: string }) => void) | undefined;
  /** The id of a transaction to attach to the new bill. */
  assignToTransaction?: string | undefined;
}

export interface AttachParams {
  service: ServiceOrQuery;
  promptOnSkip?: boolean | undefined;
}

export interface FormParams {
  service: ServiceOrQuery;
  selectedTransactions?: TransactionGroup[];
}
