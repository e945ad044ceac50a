/*
 * Shows how spending stands against the limit for one month, as a gauge or icon with a headline, a
 * chart and two rows. A single hook computes the projection from the viewer fragment and the date.
 * Its chart data goes to the chart, and the remainder, joined by a current-month flag, feeds the
 * helpers that build the texts and rows.
 */
import { DateTime } from 'luxon';
import { Box, Card, CardTitle, ContentRow, Icon, Row } from '~/component-library';
import { MemoizedSpendLimitChart } from '~/components/spending/chart/SpendLimitChart';
import { SpendLimitGauge } from '~/components/spending/gauge/SpendLimitGauge';
import { useSpendLimitProjection } from '~/components/spending/useSpendLimitProjection';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import type { SpendLimitEntryPoint } from '~/models/spending/SpendLimitEntryPoint';
import { getSpendLimitHeaderTextProps } from './getSpendLimitHeaderTextProps';
import { getProjectionRow, getSpendLimitRow } from './limitRows';
import { SpendLimitCard_ViewerFragmentDoc as ViewerDocument } from './SpendLimitCard.generated';
import { SpendLimitHeaderText } from './SpendLimitHeaderText';

interface Props {
  /** Today, or the end of a past month. */
  date: DateTime;
  spendLimitViewerFragment: FragmentType<typeof ViewerDocument>;
  entryPoint: SpendLimitEntryPoint;
}

export function SpendLimitCard({ date, spendLimitViewerFragment, entryPoint }: Props) {
  // The chart height is given to the hook rather than to the chart, so chartData comes back
  // already made for it.
  const { chartData, ...projection } = useSpendLimitProjection({
    spendLimitViewerFragment: getFragment(ViewerDocument, spendLimitViewerFragment),
    date,
    chartHeight: 120,
    entryPoint,
  });
  // Compared with the start of the month rather than with now: on 15 May, a date of 15 May counts
  // as current, while 30 April, even at its last moment, falls before 1 May and counts as past.
  // The flag also switches the title between present and past tense.
  const month = { ...projection, isCurrentMonth: date >= DateTime.now().startOf('month') };

  // The gauge needs projections to be both enabled and available; otherwise an info icon takes its
  // place beside the headline.
  return (
    <Card
      mb={3}
      testID="spend-limit"
      title={<CardTitle title={month.isCurrentMonth ? 'How Are You Doing?' : 'How Did You Do?'} />}
    >
      <Row ph={2.5} pt={2.5} pb={1} gap={2} alignItems="center">
        {month.spendProjectionEnabled && month.isProjectionAvailable ? (
          <SpendLimitGauge
            status={month.spendLimitStatus}
            emitAnalyticsEvent={month.trackGaugeAnalytics}
          />
        ) : (
          <Icon name="info" />
        )}
        <Box flex={1}>
          <SpendLimitHeaderText {...getSpendLimitHeaderTextProps(month)} />
        </Box>
      </Row>
      <Box ph={2} pb={1} bb={1} borderColor="qz-color-border-default">
        <MemoizedSpendLimitChart {...chartData} />
      </Box>
      <ContentRow border {...getSpendLimitRow(month)} />
      <ContentRow {...getProjectionRow(month)} />
    </Card>
  );
}
