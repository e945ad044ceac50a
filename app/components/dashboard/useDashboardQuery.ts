import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { type DashboardCardType, VERTICAL_CARD_ORDER } from '~/models/dashboard/DashboardCardType';
import { CHART_CARD_ORDER, type SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { useRedux } from '~/state/store/useRedux';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { DashboardQueryDocument } from './DashboardQuery.generated';
import { getDashboardVariables } from './getDashboardVariables';

export type CardType = DashboardCardType | SwipeyCardsType;

const CARD_TYPES: CardType[] = [...CHART_CARD_ORDER, ...VERTICAL_CARD_ORDER];

/** One request for all cards. A card that isn't named costs nothing. */
export function useDashboardQuery(enabled: readonly CardType[], { pause = false } = {}) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const finEdContent = useRedux((state) => state.finEdContent);
  const flags = Object.fromEntries(
    CARD_TYPES.map((type) => [type, enabled.includes(type)]),
  ) as Record<`${CardType}`, boolean>;

  const variables = {
    ...flags,
    completeSetupCardViewer: flags.activation || flags.journeyCard,
    smartRecommendation: true,
    useEquity,
    finEdViewportEvents: JSON.stringify(finEdContent),
    ...getDashboardVariables(DateTime.local()),
  };
  const [{ data, fetching, operation }, refetch] = useQuery({
    query: DashboardQueryDocument,
    variables,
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
