/*
 * Requests the data of the enabled cards and tells which cards can be shown. The variables are
 * built anew on each render, and comparing them with those of the answer shows which cards it
 * covers and whether it is of the current month.
 */
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { useToday } from '~/state/slices/appState/useToday';
import { useRedux } from '~/state/store/useRedux';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { DashboardQueryDocument } from './DashboardQuery.generated';
import {
  CARD_TYPES,
  type CardType,
  getDashboardQueryVariables,
} from './getDashboardQueryVariables';

/**
 * Cards whose figures belong to a calendar month. A monthly card that is missing here would show
 * old figures after the month changes.
 */
const MONTHLY_CARDS = new Set<CardType>([
  SwipeyCardsType.currentSpend,
  SwipeyCardsType.simpleSpendLimit,
  DashboardCardType.budget,
  DashboardCardType.watchLists,
  DashboardCardType.debtPaydownPlan,
]);

/** Loads the data of all enabled cards in one request. */
export function useDashboardQuery(enabled: readonly CardType[], { pause = false } = {}) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const finEdContent = useRedux((state) => state.finEdContent);
  // Called for its rerender on a new day, which rebuilds the variables below with the new date.
  useToday();
  const variables = getDashboardQueryVariables(enabled, { useEquity, finEdContent });
  const [{ data, previousData, fetching, error, operation }, refetch] = useQuery({
    query: DashboardQueryDocument,
    variables,
    pause,
    isEssential: true,
  });

  // Falls back to the previous answer, so cards can stay visible during a new request.
  const viewer = (data ?? previousData)?.viewer ?? undefined;
  // Without a viewer, this is undefined and no card passes the filter below.
  const answered = viewer && operation?.variables;
  // After January's answer, '2026-01-01' no longer equals '2026-02-01' once February begins.
  const isOfThisMonth = answered?.currentMonthStart === variables.currentMonthStart;
  // Includes only cards whose data has arrived. When a new month begins, monthly cards wait for new
  // data. Otherwise, they would show last month's sums.
  const cardsWithFragments = useMemo(
    () =>
      CARD_TYPES.filter(
        (type) => answered?.[type] === true && (isOfThisMonth || !MONTHLY_CARDS.has(type)),
      ),
    [answered, isOfThisMonth],
  );
  return { viewer, fetching, error, refetch, cardsWithFragments };
}
