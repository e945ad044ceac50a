/*
 * Lays out the card for one month: a sentence, a chart, a row for the limit and sometimes a row
 * for the projection. One hook derives the props of these parts from the same month, and the
 * component only spreads them. If the projection props are null, both the last row and the border
 * before it disappear.
 */
import { Box, Card, CardTitle } from '~/component-library';
import { MemoizedSpendLimitChart } from '~/components/spending/chart/SpendLimitChart';
import { SpendLimitCardProjectionRow, SpendLimitCardSpendLimitRow } from './limitRows';
import { SpendLimitCardHeader } from './SpendLimitCardHeader';
import { useSpendLimitCard, type SpendLimitCardProps } from './useSpendLimitCard';

export function SpendLimitCard(props: SpendLimitCardProps) {
  const card = useSpendLimitCard({ ...props, chartHeight: 120 });
  return (
    <Card mb={3} testID="spend-limit" title={<CardTitle title={card.titleText} />}>
      <SpendLimitCardHeader {...card.headerProps} />
      <Box ph={2} pb={1} bb={1} borderColor="qz-color-border-default">
        <MemoizedSpendLimitChart {...card.chartData} />
      </Box>
      <SpendLimitCardSpendLimitRow
        {...card.spendLimitRowProps}
        border={card.projectionRowProps !== null}
      />
      {card.projectionRowProps && <SpendLimitCardProjectionRow {...card.projectionRowProps} />}
    </Card>
  );
}
