/*
 * Lays out one week's spending figures in two rows of two tiles below the date range. The hook
 * supplies texts that are already formatted, so this code does no arithmetic and only places them.
 */
import { Box, Row, Spinner, Text } from '~/component-library';
import { type SnapshotWeek, useWeeklyReviewData } from './useWeeklyReviewData';

/**
 * The equal flex lets two tiles share a row evenly, and the spacing pushes the caption to the
 * bottom, so captions line up even if a value wraps. A week without a top category arrives as an
 * empty label with $0.
 */
const Figure = ({ label, value, caption }: Record<'label' | 'value' | 'caption', string>) => (
  <Box
    flex={1}
    minHeight={156}
    p={2}
    justifyContent="space-between"
    backgroundColor="qz-color-fill-subtle"
    borderRadius="qz-dimension-border-radius-medium"
  >
    <Box>
      <Text.LabelSmall color="qz-color-text-subtle">{label}</Text.LabelSmall>
      <Text.HeadingXSmall>{value}</Text.HeadingXSmall>
    </Box>
    <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
  </Box>
);

export function WeeklySnapshotContent(week: SnapshotWeek) {
  const { data } = useWeeklyReviewData(week);
  // The data is undefined until the query has returned a viewer, and the fixed height reserves
  // room for the tiles meanwhile.
  if (!data)
    return (
      <Box height={380} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    );
  return (
    <Box gap={2} alignSelf="stretch">
      <Text.ParagraphRegular mb={1} color="qz-color-text-subtle">
        {data.dateRangeLabel}
      </Text.ParagraphRegular>
      <Row gap={2} alignItems="stretch">
        <Figure label="Total spent" value={data.totalSpentValue} caption={data.totalSpentCaption} />
        <Figure
          label="Transactions"
          value={data.transactionsValue}
          caption={data.transactionsCaption}
        />
      </Row>
      <Row gap={2} alignItems="stretch">
        <Figure
          label={data.topCategoryName}
          value={data.topCategoryAmount}
          caption="Your top spending category"
        />
        <Figure
          label="Net cash"
          value={data.netCashValue}
          caption="Cash minus credit card balances"
        />
      </Row>
    </Box>
  );
}
