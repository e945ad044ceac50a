import { useDashboardCardsAPI } from '~/components/dashboard/useDashboardCardsAPI';
import { useDashboardQuery } from '~/components/dashboard/useDashboardQuery';
import { useSwipeyCards } from '~/components/dashboard/useSwipeyCards';
import { CHART_CARD_ORDER } from '~/models/dashboard/SwipeyCardsType';
import { useRedux } from '~/state/store/useRedux';

export function useFetchDashboardCards() {
  const vertical = useDashboardCardsAPI();
  const charts = useSwipeyCards();
  const editMode = useRedux((state) => state.dashboard.editMode);
  const dashboardCards = vertical.filter(({ isEnabled }) => isEnabled);

  const asked = editMode
    ? [...CHART_CARD_ORDER, ...vertical.map(({ cardType }) => cardType)]
    : [...charts.cards, ...vertical].filter((card) => card.isEnabled).map((card) => card.cardType);
  // Waits until the user's experiments are known, because they decide which charts are requested.
  // An earlier request would have to be repeated.
  const query = useDashboardQuery(asked, { pause: !charts.isSettled });
  return { ...query, dashboardCards, charts };
}
