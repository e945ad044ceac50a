/*
 * Shows the balance of an account beside its loan amount or limit, with a bar below. Loans and
 * other accounts share the layout but differ in captions and in the bar: progress in paying off
 * for a loan, utilization otherwise.
 */
import { Box, Card, ProgressBar, Row } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getAccountProgress } from '~/models/credit/getAccountProgress';
import { formatDollars } from '~/utilities/money/formatDollars';
import { CreditUtilizationProgressBar } from '../kit/CreditUtilizationProgressBar';
import { Figure } from '../kit/Figure';

/**
 * Compares with null explicitly, so that a balance of 0 is still formatted as an amount.
 */
const show = (dollars: number | null) => (dollars === null ? null : formatDollars(dollars));

export function BalanceProgressPanel({ account }: { account: CreditAccount }) {
  const { isLoanish, balance, loanAmountOrLimit, percent, proportion, percentLabel } =
    getAccountProgress(account);
  // Without a finite proportion, both the third figure and the bar are left out; the two amounts
  // remain.
  const hasShare = Number.isFinite(proportion);
  return (
    <Card>
      <Box p={2.5} gap={2}>
        <Row justifyContent="space-between">
          <Figure caption="Balance" value={show(balance)} />
          <Figure caption={isLoanish ? 'Loan Amount' : 'Limit'} value={show(loanAmountOrLimit)} />
          {hasShare && <Figure caption={isLoanish ? 'Paid' : 'Usage'} value={percentLabel} />}
        </Row>
        {hasShare && isLoanish && (
          <ProgressBar variant="success" progress={percent} accessibilityLabel="Percent paid off" />
        )}
        {hasShare && !isLoanish && (
          <CreditUtilizationProgressBar utilizationProportion={proportion} />
        )}
      </Box>
    </Card>
  );
}
