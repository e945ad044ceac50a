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

const MONTHLY_CARDS = new Set<CardType>([
  SwipeyCardsType.currentSpend,
  SwipeyCardsType.simpleSpendLimit,
  DashboardCardType.budget,
  DashboardCardType.watchLists,
  DashboardCardType.debtPaydownPlan,
]);

/** One request for all cards. A card that isn't named costs nothing. */
export function useDashboardQuery(enabled: readonly CardType[], { pause = false } = {}) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const finEdContent = useRedux((state) => state.finEdContent);
  useToday();
  const variables = getDashboardQueryVariables(enabled, { useEquity, finEdContent });
  const [{ data, previousData, fetching, error, operation }, refetch] = useQuery({
    query: DashboardQueryDocument,
    variables,
    pause,
    isEssential: true,
  });

  // Not today's flags: a card that was just switched on finds nothing of its own in the old answer.
  // Nor do those that add up a month when it has turned: they would show last month's as this one's.
  const viewer = (data ?? previousData)?.viewer ?? undefined;
  const answered = viewer && operation?.variables;
  const isOfThisMonth = answered?.currentMonthStart === variables.currentMonthStart;
  const cardsWithFragments = useMemo(
    () =>
      CARD_TYPES.filter(
        (type) => answered?.[type] === true && (isOfThisMonth || !MONTHLY_CARDS.has(type)),
      ),
    [answered, isOfThisMonth],
  );
  return { viewer, fetching, error, refetch, cardsWithFragments };
}
