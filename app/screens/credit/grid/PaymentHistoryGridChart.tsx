/*
 * Draws the payment history as a grid of months by years with a legend below it. Each monthly
 * status becomes one item whose color, size and spoken meaning follow from its severity. The item
 * carries the month object as its payload, which decides whether it can be pressed and tells the
 * caller which month was chosen. The legend is limited to severities that occur in the data.
 */
import { Box, Row } from '~/component-library';
import {
  type AggregatePaymentStatus,
  getStatusSeverity,
  isLateMonth,
} from '~/models/credit/aggregatePaymentStatusesByMonth';
import { AccountStatusSeverity, isLate } from '~/models/credit/severity';
import {
  getMonthAbbreviationForIndex,
  ORDERED_MONTH_ABBREVIATIONS,
} from '~/utilities/dates/monthNames';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { LegendEntry } from '../kit/LegendEntry';
import { DotGridChart, type DotGridItem } from './DotGridChart';
import { SEVERITY_STYLES } from './severityStyles';

const { NoData, Good, Late, VeryLate, Bad } = AccountStatusSeverity;

type Months = readonly AggregatePaymentStatus[];
type Item = DotGridItem<AggregatePaymentStatus>;

/**
 * The result is cached for each array object, so a changed list must be a new array; one mutated
 * in place would keep its old dots.
 */
const formGridData = rememberByIdentity((months: Months) =>
  months.map((month): Item => {
    const severity = getStatusSeverity(month);
    return {
      xLabel: getMonthAbbreviationForIndex(month.monthIndex),
      yLabel: String(month.year),
      color: SEVERITY_STYLES[severity].color,
      size: isLate(severity) ? 'large' : undefined,
      meaning: SEVERITY_STYLES[severity].chip,
      extraPayload: month,
    };
  }),
);

/**
 * Returns the severities to show in the legend. `Bad` counts as `VeryLate`, because the legend has
 * no separate entry for it.
 */
const getRepresentedSeveritySet = (months: Months) =>
  new Set<AccountStatusSeverity>(
    months.map(getStatusSeverity).map((severity) => (severity === Bad ? VeryLate : severity)),
  );

interface Props {
  paymentStatuses: Months;
  /**
   * These strings must match `String(month.year)`, or that month's dot isn't drawn.
   */
  yearRange: readonly string[];
  onPressItem?: (item: Item) => void;
}

export function PaymentHistoryGridChart({ paymentStatuses, yearRange, onPressItem }: Props) {
  // Months rated `Good` and `Bad` give a set of `Good` and `VeryLate`, and thus two legend
  // entries, in the fixed order of the array below.
  const represented = getRepresentedSeveritySet(paymentStatuses);
  return (
    <Box p={2} pt={0}>
      <DotGridChart
        xAxisLabels={ORDERED_MONTH_ABBREVIATIONS}
        yAxisLabels={yearRange}
        defaultYAxisWidth={34}
        defaultXAxisHeight={24}
        data={formGridData(paymentStatuses)}
        onPressItem={onPressItem}
        disableItem={({ extraPayload }) => !isLateMonth(extraPayload)}
      />
      <Row mt={2} columnGap={2} wrap justifyContent="center">
        {[Good, Late, VeryLate, NoData]
          .filter((severity) => represented.has(severity))
          .map((severity) => (
            <LegendEntry
              key={severity}
              isRound
              color={SEVERITY_STYLES[severity].color}
              label={SEVERITY_STYLES[severity].legend}
            />
          ))}
      </Row>
    </Box>
  );
}
