/*
 * Lists the user's open loans with how much of each is paid off. Accounts are joined with their
 * computed progress, then filtered, and those that remain become rows that open the account's
 * details.
 */
import { Card, CardTitle, ContentRowProgress, EmojiIcon } from '~/component-library';
import { getAccountTypeIcon, isOpen } from '~/models/credit/accountCategories';
import type { CreditReport } from '~/models/credit/CreditReport';
import { getAccountProgress } from '~/models/credit/getAccountProgress';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { formatKnownDollars } from '../formatKnownDollars';

export function LongTermLoansCard({ report }: { report: CreditReport }) {
  // The progress comes first because the filter needs `isLoanish` from its result.
  const loans = report.accounts
    .map((account) => ({ account, ...getAccountProgress(account) }))
    .filter(
      ({ account, isLoanish }) =>
        isLoanish && isOpen(account) && account.type !== 'Utility Company',
    );
  if (!loans.length) return null;
  // Rows use `originalIndex` because filtering shifts positions: a loan at index 3 of the report
  // can be row 0 here, and the detail screen must still get 3.
  return (
    <Card mt={3} title={<CardTitle title="Long Term Loans" />}>
      {loans.map(({ account, percent, percentLabel, loanAmountOrLimit, balance }, index) => (
        <ContentRowProgress
          key={account.originalIndex}
          logo={<EmojiIcon emoji={getAccountTypeIcon(account.type)} />}
          label={{ text: getFormattedAccountName(account), numberOfLines: 2 }}
          value={percentLabel ? `${percentLabel} Paid` : ''}
          labelLeft={`Total: ${formatKnownDollars(loanAmountOrLimit)}`}
          labelRight={`Remaining: ${formatKnownDollars(balance)}`}
          progress={percent}
          border={index < loans.length - 1}
          onPress={() =>
            void navigateHomeStack(Route.HomeStack_CreditScoreAccountDetail, {
              accountIndex: account.originalIndex,
            })
          }
        />
      ))}
    </Card>
  );
}
