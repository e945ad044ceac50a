/*
 * Adapts `AddRow` to a split. The count and the total come from the transaction that was split,
 * not from the part on the screen.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getSplitRowDescription } from '~/models/transactions/getSplitRowDescription';
import { TransactionDetail_SplitParentFragmentDoc } from '../TransactionDetail.generated';
import { AddRow } from './AddRow';
import type { AddRowProps } from './AddRowProps';

interface Props extends AddRowProps {
  /** The transaction that was split, if the current transaction is a part of it. */
  splitParent: FragmentType<typeof TransactionDetail_SplitParentFragmentDoc> | null;
}

export function SplitRow({ splitParent, ...row }: Props) {
  const whole = getFragment(TransactionDetail_SplitParentFragmentDoc, splitParent);
  // Without a parent the count is 0, which gives the label "Split" and an inactive row. A parent
  // with three parts gives 3 and "Edit Split". The label is the same with short names.
  const splitCount = whole?.splitTransactions.length ?? 0;
  const isRowActive = splitCount > 0;
  return (
    <AddRow
      {...row}
      icon="split"
      label={isRowActive ? 'Edit Split' : 'Split'}
      description={getSplitRowDescription({ splitCount, totalAmount: whole?.amount })}
      isRowActive={isRowActive}
      border={false}
    />
  );
}
