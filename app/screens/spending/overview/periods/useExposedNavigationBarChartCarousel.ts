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
  // While another type of period loads, the chart still shows the old bars, so they keep their
  // labels. For example, months keep their names until the quarters have loaded.
  const timePeriod = selected.name === shown.name ? selected : shown;

  const [refetchingIntervalIndex, setRefetchingIntervalIndex] = useState(NO_BAR);
  if (!fetching && refetchingIntervalIndex !== NO_BAR) setRefetchingIntervalIndex(NO_BAR);

  const {
    exposedNavigationBarChartEarningByInterval: earningsByInterval,
    exposedNavigationBarChartSpendingByInterval: spendingByInterval,
  } = getFragment(ViewerDocument, viewer);
  const interval = timePeriod.name;
  const consolidatedMonthsData = useMemo(
    () =>
      earningsByInterval.length === spendingByInterval.length
        ? consolidateHistoricalNavTransactions({ earningsByInterval, spendingByInterval, interval })
        : [],
    [earningsByInterval, spendingByInterval, interval],
  );

  return transformConsolidatedDataToCarouselData({
    consolidatedMonthsData,
    timePeriod,
    setTimePeriod,
    fetching,
    refetchingIntervalIndex: timePeriod === selected ? refetchingIntervalIndex : NO_BAR,
    setRefetchingIntervalIndex,
  });
}
