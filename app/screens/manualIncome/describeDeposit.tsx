/*
 * Turns a deposit into the label, logo, description and value of a list row, so that the selection
 * and confirmation screens show it alike.
 */
import { DateTime } from 'luxon';
import { TransactionRowIconLogo } from '~/components/transactions/row/TransactionRowIconLogo';
import type { IncomeTransactionFragment } from '~/mutations/manualIncome/SubmitIncomeTransactions.generated';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * The sign is flipped because deposits are held as negative amounts: -250000 is formatted as
 * 250000. An empty `shortName` falls back to the full name, and a missing account number leaves
 * just the date.
 */
export const describeDeposit = (deposit: IncomeTransactionFragment) => ({
  label: deposit.shortName || deposit.name,
  logo: (
    <TransactionRowIconLogo
      showServiceLogo
      category={deposit.category}
      subscription={deposit.subscription}
    />
  ),
  description: [formatEnglish(DateTime.fromISO(deposit.date), 'MMM dd'), deposit.account_last_4]
    .filter(Boolean)
    .join(' | '),
  value: formatWholeAmount(-deposit.amount),
});
