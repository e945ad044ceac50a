/*
 * Loads six months of net worth history together with the debt summaries, then shows a total with
 * its chart above a breakdown. The query result takes two paths: the chart gets `viewer` as a
 * prop, while the summaries and the last sync time are copied into two session atoms. As long as
 * there is no `viewer`, a skeleton replaces the page; once there is one, a running fetch only sets
 * `displayLoader`.
 */
import { useSetAtom } from 'jotai';
import { useLayoutEffect } from 'react';
import { SkeletonScreen } from '~/component-library';
import { VELMOR_DEBT_COLOR } from '~/components/netWorth/look';
import { useQuery } from '~/graphql/useQuery';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { AssetsDebtChartWrapper } from '../page/AssetsDebtChartWrapper';
import { NetWorthPageWrapper } from '../page/NetWorthPageWrapper';
import { useScreenLoader } from '../page/useScreenLoader';
import { useTrackTabPress } from '../page/useTrackTabPress';
import { debtLastSyncTime, debtTypeBreakdowns } from './atoms';
import { DebtBreakdown } from './DebtBreakdown';
import {
  DebtManagerDashboardDocument,
  type DebtManagerDashboardQuery,
} from './DebtManager.generated';

type Viewer = NonNullable<DebtManagerDashboardQuery['viewer']>;

// Adds up the debts in `viewer`. The atom `debtTypeBreakdowns` contains the same debts, but only
// one render later, so the total would briefly be $0.
const DebtManagerInfographic = ({ viewer }: { viewer: Viewer }) => (
  <AssetsDebtChartWrapper
    history={viewer.netWorth}
    totalAmount={(viewer.debt?.summaries ?? [])
      .flatMap(({ accounts }) => accounts)
      .reduce((sum, { account }) => sum + (account.currentBalance ?? 0), 0)}
    color={VELMOR_DEBT_COLOR}
    subText="Total Debt"
    goalDirection="down"
  />
);

export function DebtManager() {
  useTrackTabPress('Debt Manager Tab Tapped');
  const [{ data, fetching }] = useQuery({
    query: DebtManagerDashboardDocument,
    variables: { sixMonthsAgo: getSixMonthsAgo() },
    isEssential: true,
  });
  const viewer = data?.viewer;
  const setBreakdowns = useSetAtom(debtTypeBreakdowns);
  const setLastSyncTime = useSetAtom(debtLastSyncTime);
  // A layout effect runs before the screen is painted, so the user does not see a frame with old
  // atom contents. Without a viewer the atoms keep what they hold, but a viewer without debt
  // resets them to an empty list and null.
  useLayoutEffect(() => {
    if (!viewer) return;
    setBreakdowns(viewer.debt?.summaries ?? []);
    setLastSyncTime(viewer.debt?.lastSync ?? null);
  }, [viewer, setBreakdowns, setLastSyncTime]);
  // Must stay above the early return, as React needs the same hooks in the same order on every
  // render.
  useScreenLoader(!viewer);
  if (!viewer) return <SkeletonScreen.NetWorthDebt />;

  return (
    <NetWorthPageWrapper
      displayLoader={fetching}
      graph={<DebtManagerInfographic viewer={viewer} />}
      content={<DebtBreakdown />}
    />
  );
}
