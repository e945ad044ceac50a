import { Box, Row, Text } from '~/component-library';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { SPEND_SERIES } from '../page/SpendLegend';

export interface MonthSpend {
  /** The first day of the month, as an ISO date. */
  month: string;
  billsAmountCents: number;
  subscriptionsAmountCents: number;
}

const HEIGHT = 80;
const BAR_WIDTH = 28;

export const getMonthTotal = (month: MonthSpend): number =>
  month.billsAmountCents + month.subscriptionsAmountCents;

/**
 * Shows each month's bills and subscriptions as a bar. The bars cannot be pressed, because the
 * whole card around them is a button.
 */
export function MonthChart({ months }: { months: readonly MonthSpend[] }) {
  const highest = Math.max(1, ...months.map(getMonthTotal));
  return (
    <Row alignItems="flex-end">
      {months.map((month) => (
        <Box key={month.month} flex={1} alignItems="center" gap={0.5}>
          {/* Ignores the user's text size, because the columns do not become wider. */}
          <Text.CaptionRegular numberOfLines={1} allowFontScaling={false}>
            {formatScaledAmount(getMonthTotal(month))}
          </Text.CaptionRegular>
          <Box width={BAR_WIDTH} gap={0.125} borderRadius={4} overflow="hidden">
            {SPEND_SERIES.map(({ key, color }) => (
              <Box
                key={key}
                backgroundColor={color}
                style={{ height: (Math.max(0, month[`${key}AmountCents`]) / highest) * HEIGHT }}
              />
            ))}
          </Box>
          <Text.CaptionRegular color="qz-color-text-subtle">
            {formatDate(month.month, 'MMM')}
          </Text.CaptionRegular>
        </Box>
      ))}
    </Row>
  );
}
