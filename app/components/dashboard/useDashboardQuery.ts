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
  const [{ data, fetching, operation }, refetch] = useQuery({
    query: DashboardQueryDocument,
    variables: getDashboardQueryVariables(enabled, { useEquity, finEdContent }),
    pause,
  });

  // Not today's flags: a card that was just switched on finds nothing of its own in the old answer.
  const answered = data && operation?.variables;
  const cardsWithFragments = useMemo(
    () => CARD_TYPES.filter((type) => answered?.[type] === true),
    [answered],
  );
  return { viewer: data?.viewer ?? undefined, fetching, refetch, cardsWithFragments };
}
