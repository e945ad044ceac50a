/*
 * Prepares the items for the strip of bars from the viewer's data and the time period. A press on
 * a bar changes the selected period at once, so the outline moves before the new data arrives. The
 * index of the pressed bar lives here, because it matters only while that data loads.
 */
import { useMemo, useState } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { consolidateHistoricalNavTransactions } from '~/models/spending/consolidateHistoricalNavTransactions';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { ExposedNavigationBarChartCarousel_ViewerFragmentDoc as ViewerDocument } from './ExposedNavigationBarChartCarousel.generated';
import {
  NO_BAR,
  transformConsolidatedDataToCarouselData,
} from './transformConsolidatedDataToCarouselData';

export interface CarouselProps {
  viewer: FragmentType<typeof ViewerDocument>;
  fetching: boolean;
}

export function useExposedNavigationBarChartCarousel({ viewer, fetching }: CarouselProps) {
  const { timePeriod: selected, setTimePeriod } = useTimePeriod();
  const shown = useShownTimePeriod();
  // After a change from months to quarters, the bars still show months until the quarters have
  // loaded. With `selected`, they would be labeled as quarters.
  const timePeriod = selected.name === shown.name ? selected : shown;

  const [refetchingIntervalIndex, setRefetchingIntervalIndex] = useState(NO_BAR);
  // Forgets the pressed bar once nothing is loading. Otherwise, a later refresh would show its
  // spinner on that bar only.
  if (!fetching && refetchingIntervalIndex !== NO_BAR) setRefetchingIntervalIndex(NO_BAR);

  const {
    exposedNavigationBarChartEarningByInterval: earningsByInterval,
    exposedNavigationBarChartSpendingByInterval: spendingByInterval,
  } = getFragment(ViewerDocument, viewer);
  const interval = timePeriod.name;
  // Income and spending belong together by interval, so lists of different lengths give no bars.
  // The memo avoids consolidating the history again when only the loading state changes.
  const consolidatedMonthsData = useMemo(
    () =>
      earningsByInterval.length === spendingByInterval.length
        ? consolidateHistoricalNavTransactions({ earningsByInterval, spendingByInterval, interval })
        : [],
    [earningsByInterval, spendingByInterval, interval],
  );

  // After a change of the interval type, the bars on screen still belong to the old type, so no
  // single one stands for the new period and all of them show a spinner.
  return transformConsolidatedDataToCarouselData({
    consolidatedMonthsData,
    timePeriod,
    setTimePeriod,
    fetching,
    refetchingIntervalIndex: timePeriod === selected ? refetchingIntervalIndex : NO_BAR,
    setRefetchingIntervalIndex,
  });
}
