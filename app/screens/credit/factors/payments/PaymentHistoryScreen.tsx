/*
 * Renders the payment history screen from the credit report's accounts. The accounts are condensed
 * into a list of monthly statuses, which feeds the lead text, the dot grid and the summary card,
 * while the two expandable lists take single payments straight from the accounts. Pressing a dot
 * hands the month list and the position of the pressed month to the caller, which is what the
 * monthly view needs to start.
 */
import { Card, Text } from '~/component-library';
import {
  type AggregatePaymentStatus,
  calculateRepresentedYearRange,
  getPaymentStatuses,
} from '~/models/credit/aggregatePaymentStatusesByMonth';
import { getPaymentHistoryAssessment } from '~/models/credit/grades/paymentHistoryGrade';
import { getPaymentsBySeverity } from '~/models/credit/paymentHistory';
import { AccountStatusSeverity } from '~/models/credit/severity';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { pluralize } from '~/utilities/text/pluralize';
import type { WithAccounts, WithHeader, WithHelp } from '../../CreditScreenProps';
import { PaymentHistoryGridChart } from '../../grid/PaymentHistoryGridChart';
import { CreditFactorScreen } from '../../kit/CreditFactorScreen';
import { Lead } from '../../kit/Lead';
import { LearnMore } from '../../kit/LearnMore';
import { useReportLists } from '../useReportLists';
import { ExpandablePaymentStatusAccountList } from './ExpandablePaymentStatusAccountList';
import { PaymentHistorySummaryCard } from './PaymentHistorySummaryCard';

/**
 * `Late` and `VeryLate` share one list below and `Bad` has its own, so a payment appears in at
 * most one of them.
 */
const { Late, VeryLate, Bad } = AccountStatusSeverity;

const STRONG = { weight: 'medium', color: 'qz-color-text-default' } as const;

/**
 * The list and the position belong together: the position is meaningless for another list or after
 * a reordering.
 */
export interface ChosenMonth {
  aggregatePaymentStatuses: readonly AggregatePaymentStatus[];
  /**
   * Zero-based position in the list above; `MonthlyPaymentStatusView` takes it as its starting
   * state.
   */
  initialStatusIndex: number;
}

interface Props extends WithHeader, WithHelp, WithAccounts {
  onOpenMonthlyPaymentStatus: (month: ChosenMonth) => void;
}

/**
 * `links` keeps the props not named here and passes them to both payment lists for their account
 * navigation.
 */
export function PaymentHistoryScreen({
  setNavigationOptions,
  onOpenMonthlyPaymentStatus,
  navigateToCreditScoreHelpArticle,
  ...links
}: Props) {
  const { accounts, loading } = useReportLists();
  const assessment = getPaymentHistoryAssessment(accounts);
  // This same array goes to the chart and to `indexOf` in the press handler. `indexOf` compares
  // objects by identity, and the chart's payloads are the month objects themselves; copies of the
  // months would give -1 and open the view without a month.
  const months = getPaymentStatuses(accounts);
  return (
    <CreditFactorScreen title="Payment History" {...{ assessment, loading, setNavigationOptions }}>
      <Card>
        <Lead emoji="spiral_calendar_pad">
          This chart represents{' '}
          <Text.Decoration {...STRONG}>
            {months.length} {pluralize(months.length, 'payment')}
          </Text.Decoration>{' '}
          {accounts.length === 1 ? (
            'in your account.'
          ) : (
            <>
              across <Text.Decoration {...STRONG}>all {accounts.length}</Text.Decoration> of your
              accounts.
            </>
          )}
        </Lead>
        <PaymentHistoryGridChart
          paymentStatuses={months}
          yearRange={calculateRepresentedYearRange(months)}
          onPressItem={({ extraPayload }) =>
            onOpenMonthlyPaymentStatus({
              aggregatePaymentStatuses: months,
              initialStatusIndex: months.indexOf(extraPayload),
            })
          }
        />
      </Card>
      <PaymentHistorySummaryCard
        accountCount={accounts.length}
        aggregatePaymentStatuses={months}
        assessment={assessment}
      />
      <Card>
        <ExpandablePaymentStatusAccountList
          label="Late/Missed Payments"
          description="High impact"
          emoji="alarm_clock"
          payments={getPaymentsBySeverity(accounts, [Late, VeryLate])}
          hasBorder
          {...links}
        />
        <ExpandablePaymentStatusAccountList
          label="Negative Marks"
          description="High impact"
          emoji="thumbsdown"
          payments={getPaymentsBySeverity(accounts, [Bad])}
          {...links}
        />
      </Card>
      <LearnMore
        title="Payment History"
        helpArticleId={HELP_ARTICLES.PaymentHistory}
        navigateToCreditScoreHelpArticle={navigateToCreditScoreHelpArticle}
      />
    </CreditFactorScreen>
  );
}
