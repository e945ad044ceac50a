/*
 * Decides from the amount's sign and the new category's type whether a move needs a confirmation,
 * and words the question. `updateTransactionCategory` shows the result as an alert's message, or
 * makes the change at once if the result is null.
 */
import type { ReactElement } from 'react';
import { Text } from '~/component-library';
import type { TransactionCategoryType } from '~/graphql/schema.generated';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Change {
  /** In cents. */
  amount: number;
  date: string;
  label: string;
  categoryType: TransactionCategoryType;
}

const Paragraph = Text.ParagraphRegular;

/**
 * Returns a warning if the app would ignore the transaction in its new category, or subtract it
 * from the user's spending. Otherwise, returns null.
 */
export function getConfirmationMessage({
  amount,
  date,
  label,
  categoryType,
}: Change): ReactElement | null {
  const name = <Paragraph weight="demibold">{label}</Paragraph>;
  // A negative amount is money received. For -7347, the sign is dropped and the text says $73.47.
  // An amount of 0 gets no warning here.
  if (categoryType === 'expense' && amount < 0) {
    return (
      <Paragraph>
        Are you sure you want to move this transaction to the category {name}? This will subtract{' '}
        {formatCurrency({ amount: Math.abs(amount) })} from your {name} spend for{' '}
        {formatDate(date, 'MMMM')}.
      </Paragraph>
    );
  }
  // The reverse case: a positive amount is a purchase, which does not fit among earnings. Again, 0
  // passes.
  if (categoryType === 'earning' && amount > 0) {
    return (
      <Paragraph>
        Are you sure you want to move this transaction to {name}? {name} is in the Earnings category
        group and only includes positive transactions, so this transaction would be ignored.
      </Paragraph>
    );
  }
  // The amount does not matter here, so even a transaction of $0 gets this warning.
  if (categoryType === 'ignored') {
    return (
      <Paragraph>
        Are you sure you want to move this transaction to {name}? {name} is in the Ignored category
        group and all transactions assigned to it will be ignored.
      </Paragraph>
    );
  }
  return null;
}
