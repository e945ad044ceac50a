/*
 * Shows the categories tab: a switch for bills, a ring chart with the total in its middle, and a
 * list below it. The stored switch value decides which entries reach the chart and how the total
 * is worked out and named. A weekly period lists transactions, and other periods list categories.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import {
  trackBillsToggledOffEvent,
  trackBillsToggledOnEvent,
} from '~/analytics/spendingBreakdownEvents';
import { Row, Switch, Text } from '~/component-library';
import { getTotalSpend, isBills } from '~/models/spending/categoryShares';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getIntervalName } from '~/utilities/timePeriods/getIntervalName';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import type { SpendingBreakdown_ViewerFragment } from '../SpendingBreakdown.generated';
import { SpentTransactions } from '../week/SpentTransactions';
import { toggleIncludeBills, useIncludeBills } from './includeBills';
import { ResolvedCategories } from './ResolvedCategories';
import { SpendingPieChart } from './SpendingPieChart';

/**
 * The line break splits the text in two for the middle of the ring. A past week takes the second
 * form, so only the running week says "so far".
 */
function getCentreText(timePeriod: TimePeriod, includeBills: boolean): string {
  const isThisWeek = timePeriod.name === 'week' && timePeriod.interval.contains(DateTime.now());
  if (isThisWeek) return 'Spent so far\nthis week';
  return `${includeBills ? 'Total spend' : 'Non-bill spend'}\nin ${getIntervalName(timePeriod)}`;
}

export function CategoryBreakdown({ viewer }: { viewer: SpendingBreakdown_ViewerFragment }) {
  const includeBills = useIncludeBills();
  const timePeriod = useShownTimePeriod();
  const { spendingByCategories: entries, currentSpentForBreakdown } = viewer;
  // Filters only what the chart gets; the list below receives the whole viewer, and
  // ResolvedCategories reads the switch itself. The memo keeps the array stable, so the chart
  // doesn't lay out its slices again on each render.
  const spending = useMemo(
    () => entries.filter((entry) => includeBills || !isBills(entry)),
    [entries, includeBills],
  );
  // Comes from the unfiltered entries, so the bills amount is known even while the switch is off.
  // Without a bills entry it is 0.
  const billsCategoryAmount = entries.find(isBills)?.amount ?? 0;
  const total = getTotalSpend({ currentSpentForBreakdown, billsCategoryAmount, includeBills });

  const toggle = () => {
    // includeBills still holds the value from before the change, so true means that the user is
    // turning bills off.
    (includeBills ? trackBillsToggledOffEvent : trackBillsToggledOnEvent)();
    toggleIncludeBills();
  };
  return (
    <>
      <Row pt={2} ph={2} gap={1} alignItems="center" justifyContent="flex-end">
        <Text.CaptionRegular color="qz-color-text-subtle">Include bills</Text.CaptionRegular>
        <Switch
          accessibilityLabel="Include bills switch"
          isToggled={includeBills}
          onToggle={toggle}
        />
      </Row>
      <SpendingPieChart spending={spending}>
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          {getCentreText(timePeriod, includeBills)}
        </Text.ParagraphRegular>
        <Text.HeadingXLarge
          align="center"
          mt={0.5}
          maxFontSizeMultiplier={1.2}
          numberOfLines={1}
          adjustsFontSizeToFit
          testID="donut-total"
        >
          {formatWholeAmount(total)}
        </Text.HeadingXLarge>
      </SpendingPieChart>
      {timePeriod.name === 'week' ? (
        <SpentTransactions viewer={viewer} />
      ) : (
        <ResolvedCategories viewer={viewer} />
      )}
    </>
  );
}
