import type { ServiceOrQuery } from '~/components/recurring/inputs/serviceAutocompleteConfig';
import type { NamedCharge } from '~/models/recurring/getSubscriptionName';
import type { AddManualSubscriptionMutation } from '~/mutations/recurring/AddManualSubscription.generated';
import type { AttachBillSearchQuery } from './ManualBill.generated';

/** The user's transactions of one name that belong to no charge yet. */
export type TransactionGroup = NonNullable<
  AttachBillSearchQuery['viewer']
>['transactionsWithoutSubscriptions'][number];

type CreatedBill = NonNullable<
  NonNullable<AddManualSubscriptionMutation['addManualSubscription']>['subscription']
>;

export interface ManualBillCreateParams {
  /** The search begins with it. */
  initialValue?: string | undefined;
  /** Going on without transactions needs a second yes. */
  promptOnSkip?: boolean | undefined;
  showAttachTransactionsScreen?: boolean | undefined;
  onCreateManualBill?: ((bill: CreatedBill) => void) | undefined;
  /** Instead of a new bill, the user has chosen one that is there, or was inactive or removed. */
  onBringBack?: ((bill: NamedCharge & { id: string }) => void) | undefined;
  /** The id of a transaction that belongs to the new bill. */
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
