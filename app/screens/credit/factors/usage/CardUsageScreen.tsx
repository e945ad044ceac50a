/*
 * Renders the card usage screen: overall utilization, advice on it, and a row for each open card.
 * The open cards are filtered from the report and sorted by usage for the chart card and the rows,
 * whereas the overall figure is computed from the full account list. That figure may be null; the
 * advice is then left out, but the assessment is still computed and given to the screen frame.
 * Each row works out its own progress and color from its account.
 */
import { Card, CardTitle, ContentRowProgress } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getAccountProgress } from '~/models/credit/getAccountProgress';
import { getFormattedAccountName } from '~/models/credit/getFormattedAccountName';
import {
  type CreditFactorAssessment,
  CreditFactorGrade,
} from '~/models/credit/grades/CreditFactorAssessment';
import {
  getNetCardUtilization,
  getUtilization,
  getUtilizationAssessment,
  isOpenCard,
} from '~/models/credit/grades/utilization';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import type { WithAccounts, WithHeader, WithHelp } from '../../CreditScreenProps';
import { formatKnownDollars } from '../../formatKnownDollars';
import { CreditFactorScreen } from '../../kit/CreditFactorScreen';
import { LearnMore } from '../../kit/LearnMore';
import { SummaryCard } from '../../kit/SummaryCard';
import { useReportLists } from '../useReportLists';
import { UtilizationChartCard } from './UtilizationChartCard';

/**
 * Expects a known utilization; the screen calls it after ruling out null.
 */
function getStatusText(utilization: number, { grade, label }: CreditFactorAssessment): string {
  // Zero has to be tested before the grade, since it gets its own advice whatever grade it earned.
  if (utilization === 0) {
    return 'Creditors like to see utilization between 1-10%. You may want to use one of your credit cards from time to time to show you are a reliable borrower.';
  }
  return grade === CreditFactorGrade.A || grade === CreditFactorGrade.B
    ? `Your credit utilization looks ${label.toLowerCase()}. Keep it low for an optimal score.`
    : 'Based on your credit limits, you are using a bit too much of your available credit.';
}

/**
 * Sorts credit cards by utilization, highest first. Cards with an unknown utilization come last.
 */
function byUsage(left: CreditAccount, right: CreditAccount): number {
  const [a, b] = [getUtilization(left), getUtilization(right)];
  // With one null, the difference is 1 or -1 and puts that card last; with two it is 0, which
  // keeps their order.
  if (a === null || b === null) return Number(a === null) - Number(b === null);
  // For 0.9 and 0.3 the result is negative, so 0.9 stays first. NaN counts as 0, and the final `||
  // 0` turns the NaN from two infinite values into a tie.
  return (b || 0) - (a || 0) || 0;
}

function AccountRow({
  account,
  hasBorder,
  navigateToCreditScoreAccountDetail,
}: WithAccounts & { account: CreditAccount; hasBorder: boolean }) {
  // The defaults replace undefined, not null: a missing percent draws an empty bar, and a missing
  // proportion reaches the assessment as null.
  const {
    balance,
    loanAmountOrLimit,
    percent = 0,
    percentLabel,
    proportion = null,
  } = getAccountProgress(account);
  const name = getFormattedAccountName(account);
  // The hint leaves out an empty or missing percent label, so no stray comma follows the name.
  return (
    <ContentRowProgress
      icon="creditCard"
      label={name}
      value={percentLabel}
      progress={percent}
      variant={getUtilizationAssessment({ utilizationProportion: proportion }).progressVariant}
      labelLeft={`${formatKnownDollars(balance)} Balance`}
      labelRight={`${formatKnownDollars(loanAmountOrLimit)} Limit`}
      border={hasBorder}
      accessibilityLabel="See Account Usage Details"
      accessibilityHint={[name, percentLabel].filter(Boolean).join(', ')}
      onPress={() => navigateToCreditScoreAccountDetail({ accountIndex: account.originalIndex })}
    />
  );
}

export function CardUsageScreen({
  setNavigationOptions,
  navigateToCreditScoreHelpArticle,
  ...links
}: WithHeader & WithHelp & WithAccounts) {
  const { accounts, loading } = useReportLists();
  // `filter` returns a new array, so the in-place `sort` doesn't reorder the report's own list.
  const cards = accounts.filter(isOpenCard).sort(byUsage);
  const utilization = getNetCardUtilization(accounts);
  const assessment = getUtilizationAssessment({ utilizationProportion: utilization, isNet: true });
  return (
    <CreditFactorScreen title="Card Usage" {...{ assessment, loading, setNavigationOptions }}>
      <UtilizationChartCard openCreditAccounts={cards} />
      {utilization !== null && (
        <SummaryCard
          assessment={assessment}
          listItems={[
            { label: 'Current Status', description: getStatusText(utilization, assessment) },
          ]}
        />
      )}
      {cards.length > 0 && (
        <Card title={<CardTitle title="Usage by Account" />}>
          {cards.map((account, index) => (
            <AccountRow
              key={account.originalIndex}
              account={account}
              hasBorder={index < cards.length - 1}
              {...links}
            />
          ))}
        </Card>
      )}
      <LearnMore
        title="Card Usage"
        helpArticleId={HELP_ARTICLES.CardUsage}
        navigateToCreditScoreHelpArticle={navigateToCreditScoreHelpArticle}
      />
    </CreditFactorScreen>
  );
}
