import { DateTime } from 'luxon';
import { Box, Link, Text, type ColorName } from '~/component-library';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import type { SpendHistoryEntry } from './getSpendHistory';

const COLUMN = { width: 64, alignItems: 'center' } as const;
/**
 * The space above the bars for their amounts. The limit's line stays below this space, so that the
 * amounts remain readable.
 */
const LABEL_HEIGHT = 24;
const TOP_CORNERS = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };

interface Bar {
  historyItem: SpendHistoryEntry;
  chartHeight: number;
  /** The amount whose bar takes up the chart's full height. */
  maxValue: number;
  color: ColorName;
}

export function createEditSpendLimitChartBar({ historyItem, chartHeight, maxValue, color }: Bar) {
  const amount = Math.max(0, historyItem.amount);
  return {
    color,
    chartHeight,
    barHeight: (amount / maxValue) * chartHeight,
    barLabel: formatScaledAmount(amount),
  };
}

export const EditSpendLimitChartBar = ({
  barChartBar: bar,
}: {
  barChartBar: ReturnType<typeof createEditSpendLimitChartBar>;
}) => (
  <Box {...COLUMN} height={bar.chartHeight + LABEL_HEIGHT} justifyContent="space-between">
    <Text.CaptionRegular
      color="qz-color-text-subtle"
      selectable={false}
      maxFontSizeMultiplier={1.3}
    >
      {bar.barLabel}
    </Text.CaptionRegular>
    <Box width={48} backgroundColor={bar.color} style={[TOP_CORNERS, { height: bar.barHeight }]} />
  </Box>
);

/** Returns the link below a bar, which opens the spending of the bar's month. */
export const createEditSpendLimitHistoryGraphLink = ({
  historyItem,
}: Pick<Bar, 'historyItem'>) => ({
  label: historyItem.label,
  handlePress: () => {
    const dateParts = DateTime.fromISO(historyItem.date);
    setTimePeriod(createStandardTimePeriod({ type: 'month', dateParts }));
    historyItem.navigateToCategory();
  },
});

export const EditSpendLimitHistoryGraphLink = ({
  graphLink,
}: {
  graphLink: ReturnType<typeof createEditSpendLimitHistoryGraphLink>;
}) => (
  <Box {...COLUMN}>
    <Box>
      <Link label={graphLink.label} onPress={graphLink.handlePress} />
    </Box>
  </Box>
);
