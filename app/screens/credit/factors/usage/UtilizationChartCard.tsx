/*
 * Renders a card with the total balance, total limit and overall usage of the given cards, plus a
 * progress bar. All three figures come from one metrics call, so they describe the same set of
 * accounts. When the proportion is null, a message takes the place of the whole card.
 */
import { Box, Card, Row, Text } from '~/component-library';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { formatPercent } from '~/models/credit/getAccountProgress';
import { getNetUtilizationMetrics } from '~/models/credit/grades/utilization';
import { formatDollars } from '~/utilities/money/formatDollars';
import { pluralize } from '~/utilities/text/pluralize';
import { Emphasis } from '../../Emphasis';
import { CreditUtilizationProgressBar } from '../../kit/CreditUtilizationProgressBar';
import { Figure } from '../../kit/Figure';
import { MessageCard } from '../../MessageCard';

export function UtilizationChartCard({
  openCreditAccounts,
}: {
  /**
   * Not filtered here: the text calls them open credit cards, so the caller must pass nothing
   * else.
   */
  openCreditAccounts: readonly CreditAccount[];
}) {
  const { balance, limit, utilizationProportion } = getNetUtilizationMetrics(openCreditAccounts);
  const count = openCreditAccounts.length;
  // A proportion of 0 is a known value and goes on to the chart. The return also narrows the type
  // for `formatPercent` and the bar.
  if (utilizationProportion === null) {
    return (
      <MessageCard message="The credit limit across your accounts is unknown. We can’t calculate your current usage at this time." />
    );
  }
  return (
    <Card>
      <Box p={2.5} gap={2}>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          You have{' '}
          <Emphasis>
            {count} open credit card {pluralize(count, 'account')}
          </Emphasis>
          . Here is your total utilization across them.
        </Text.ParagraphRegular>
        <Row alignItems="center" justifyContent="space-between" testID="card-usage-totals">
          <Figure caption="Total Balance" value={formatDollars(balance)} />
          <Figure caption="Total Limit" value={formatDollars(limit)} />
          <Box
            ph={2}
            pv={1}
            borderRadius="qz-dimension-border-radius-medium"
            backgroundColor="qz-color-fill-subtle"
          >
            <Figure caption="Usage" value={formatPercent(utilizationProportion)} />
          </Box>
        </Row>
        <CreditUtilizationProgressBar utilizationProportion={utilizationProportion} isNet />
      </Box>
    </Card>
  );
}
