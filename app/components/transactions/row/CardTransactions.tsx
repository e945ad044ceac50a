import type { ComponentProps } from 'react';
import { TransactionRow } from './TransactionRow';

type Transaction = ComponentProps<typeof TransactionRow>['transaction'] & { id: string };

/** The rows of transactions for the inside of a card, with lines between them. */
export const CardTransactions = ({ transactions }: { transactions: readonly Transaction[] }) =>
  transactions.map((transaction, index) => (
    <TransactionRow
      key={transaction.id}
      transaction={transaction}
      isInCard
      hasBorder={index < transactions.length - 1}
    />
  ));
