import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { useRedux } from '~/state/store/useRedux';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { DashboardQueryDocument } from './DashboardQuery.generated';
import {
  CARD_TYPES,
  type CardType,
  getDashboardQueryVariables,
} from './getDashboardQueryVariables';

/** One request for all cards. A card that isn't named costs nothing. */
export function useDashboardQuery(enabled: readonly CardType[], { pause = false } = {}) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const finEdContent = useRedux((state) => state.finEdContent);
  // Drawn again on a new day: the store changes whenever the app comes back to the foreground.
  useRedux(() => DateTime.local().toISODate());
  const variables = getDashboardQueryVariables(enabled, { useEquity, finEdContent });
  const [{ data, fetching, operation }, refetch] = useQuery({
    query: DashboardQueryDocument,
    variables,
    pause,
  });

  // Not today's flags: a card that was just switched on finds nothing of its own in the old answer.
  // Nor does any card when the month has turned: it would show last month's days as this month's.
  const answered = data && operation?.variables;
  const isOfThisMonth = answered?.currentMonthStart === variables.currentMonthStart;
  const cardsWithFragments = useMemo(
    () => CARD_TYPES.filter((type) => isOfThisMonth && answered?.[type] === true),
    [answered, isOfThisMonth],
  );
  return { viewer: data?.viewer ?? undefined, fetching, refetch, cardsWithFragments };
}
