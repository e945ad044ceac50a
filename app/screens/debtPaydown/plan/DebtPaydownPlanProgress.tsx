/*
 * Shows the progress of one month with a selector for the others, and leaves the tab when the user
 * has no plan. The query fills the selector, while `month` is local state that the selector
 * changes and the month view reads.
 */
import { DateTime } from 'luxon';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Box } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { mapToMonthSelectorData, startOfTile } from '~/models/debtPaydown/monthRecords';
import type { PlanViewParams } from '~/models/debtPaydown/setUpNames';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { DebtPaydownPlanProgressMonth } from './DebtPaydownPlanProgressMonth';
import { DebtPaydownPlanViewDocument } from './DebtPaydownPlanView.generated';
import { DebtPaydownPlanMonthSelector } from './months/DebtPaydownPlanMonthSelector';
import { TabBody } from './TabBody';

/**
 * "2024-03" becomes 1 March 2024 in local time. A missing or malformed value gives the start of
 * the current month.
 */
function firstMonth(yearMonth = ''): DateTime {
  const asked = DateTime.fromFormat(yearMonth, 'yyyy-MM');
  return asked.isValid ? asked : DateTime.local().startOf('month');
}

export function DebtPaydownPlanProgress({
  yearMonth,
  entryPoint,
  conversionScreen,
  goHome,
}: PlanViewParams & { goHome: () => void }) {
  const [{ data, fetching, stale }] = useQuery({
    query: DebtPaydownPlanViewDocument,
    isEssential: true,
  });
  // `yearMonth` sets only the first selection; a later change of it does not move the selector.
  const [month, setMonth] = useState(() => firstMonth(yearMonth));
  const history = data?.viewer?.debtPaydownHistoricalProgress;

  // Remembers across renders that a plan was seen in fresh data, which tells a deleted plan from
  // one that never existed.
  const hadPlan = useRef(false);
  useEffect(() => {
    if (history && !stale) hadPlan.current = true;
  }, [history, stale]);
  // An effect event reads the latest props without making the effect below depend on them.
  const leave = useEffectEvent(() => {
    goHome();
    // Does not offer a new plan to a user who has just deleted theirs.
    if (!hadPlan.current)
      void openModal(Route.AppModal_DebtPaydownPlan_Onboarding, { entryPoint, conversionScreen });
  });
  // Missing history counts only in a settled response, because during a fetch or with stale data a
  // plan may still arrive.
  const hasNoPlan = Boolean(data) && !fetching && !stale && !history;
  useEffect(() => {
    if (hasNoPlan) leave();
  }, [hasNoPlan]);

  return (
    <TabBody coverHeight={200}>
      <DebtPaydownPlanMonthSelector
        months={mapToMonthSelectorData(history)}
        fetching={!history}
        selected={month}
        setSelected={(tile) => setMonth(startOfTile(tile))}
      />
      <Box mh={2}>
        <DebtPaydownPlanProgressMonth month={month} entryPoint={entryPoint} />
      </Box>
    </TabBody>
  );
}
