import type { ComponentProps } from 'react';
import { TransactionRow } from './TransactionRow';

type Transaction = ComponentProps<typeof TransactionRow>['transaction'] & { id: string };

/** Wrap this component in a `Card`, because it renders only the rows. */
export const CardTransactions = ({ transactions }: { transactions: readonly Transaction[] }) =>
  transactions.map((transaction, index) => (
    <TransactionRow
      key={transaction.id}
      transaction={transaction}
      isInCard
      hasBorder={index < transactions.length - 1}
    />
  ));
