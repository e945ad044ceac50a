import { DateTime } from 'luxon';
import { useEffect, useEffectEvent } from 'react';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { IntervalTypeName } from '~/utilities/timePeriods/TimePeriod';
import { useTimePeriod } from '~/state/slices/reports/useTimePeriod';
import { fullScreen } from '../screenEntry';

type Params = NonNullable<ParamsOf<Route.HomeStack_BudgetExperienceL2>>;

const Page = fullScreen(Route.HomeStack_BudgetExperienceL2, {
  props: ({ navigation }) => ({
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

/**
 * Selects the period that the page was opened for, such as a month. The selection also applies to
 * all other reports.
 */
function useRequestedPeriod({ forDate, forPeriod = 'month' }: Params): void {
  const { timePeriod, setTimePeriod } = useTimePeriod();
  const follow = useEffectEvent(() => {
    if (!forDate) return;
    const { month, year } = DateTime.fromISO(forDate);
    const requested = createStandardTimePeriod({
      type: IntervalTypeName[forPeriod],
      dateParts: { month, year },
    });
    if (requested.key !== timePeriod.key || !requested.interval.equals(timePeriod.interval))
      setTimePeriod(requested);
  });
  // Runs only when the page's parameters change. Otherwise, it would undo the period that the user
  // has selected since.
  useEffect(() => follow(), [forDate, forPeriod]);
}

export function BudgetExperienceL2(screen: ScreenWith<Params | undefined>) {
  useRequestedPeriod(screen.route.params ?? {});
  return <Page {...screen} />;
}
