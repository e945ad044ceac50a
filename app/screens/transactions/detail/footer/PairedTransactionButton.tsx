/*
 * Renders a chip with the pair's description and passes the other transaction's id to `onPress`,
 * leaving the navigation to the parent.
 */
import { Chip } from '~/component-library';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';

interface Props {
  transaction: Pick<TransactionDetail_TransactionFragment, 'pairedTransaction'>;
  onPress: (transactionId: string) => void;
}

/** Links to the matching transaction in the other account of a transfer. */
export function PairedTransactionButton({ transaction: { pairedTransaction }, onPress }: Props) {
  // Most footers can include this component unconditionally, because it renders nothing for a
  // transaction without a pair.
  if (!pairedTransaction) return null;
  const { pairDescription, transaction } = pairedTransaction;
  return (
    <Chip
      label={pairDescription}
      iconRight="chevronRight"
      onPress={() => onPress(transaction.id)}
    />
  );
}
