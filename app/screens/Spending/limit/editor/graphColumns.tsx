/*
 * Provides the two halves of a month's column in the limit graph: the bar with its amount, and the
 * month link below it. They are rendered in separate rows, and line up only because both take
 * their width from COLUMN. The link sets the reports' time period and then navigates.
 */
import { DateTime } from 'luxon';
import { Box, Link, Text, type ColorName } from '~/component-library';
import { navigateToSpendingMetaCategory } from '~/navigation/helpers/categories/navigateToSpendingMetaCategory';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';

const COLUMN = { width: 64, alignItems: 'center' } as const;
const TOP_CORNERS = { borderTopLeftRadius: 12, borderTopRightRadius: 12 };

export const EditSpendLimitChartBar = (bar: {
  amount: number;
  /**
   * Already scaled by the caller. The printed text comes from amount instead, with negative
   * amounts shown as zero to match a bar of no height.
   */
  height: number;
  color: ColorName;
}) => (
  <Box {...COLUMN} gap={0.5}>
    <Text.CaptionRegular
      color="qz-color-text-subtle"
      selectable={false}
      maxFontSizeMultiplier={1.3}
    >
      {formatCurrency({ amount: Math.max(0, bar.amount), shorten: 'scale' })}
    </Text.CaptionRegular>
    <Box width={48} backgroundColor={bar.color} style={[TOP_CORNERS, { height: bar.height }]} />
  </Box>
);

/** Opens what was spent in that month. */
export function EditSpendLimitHistoryGraphLink({ date }: { date: string }) {
  // Expects an ISO date. The same value gives the month's short name and the period to open.
  const month = DateTime.fromISO(date);
  const open = () => {
    // The navigation call gets no month, so the month travels through this period and has to be
    // set first.
    setTimePeriod(createStandardTimePeriod({ type: 'month', dateParts: month }));
    void navigateToSpendingMetaCategory({ excludeBillsAndUtilities: false });
  };
  return (
    <Box {...COLUMN}>
      <Box>
        <Link label={formatEnglish(month, 'LLL')} onPress={open} />
      </Box>
    </Box>
  );
}
