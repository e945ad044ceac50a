import { useMemo } from 'react';
import type { SystemSwipeyCard } from '~/components/dashboard/cardTypes';
import { useAbTest } from '~/experiments/useAbTest';
import { getActiveCardIndex } from '~/models/dashboard/getActiveCardIndex';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useRedux } from '~/state/store/useRedux';

export function useSwipeyCardDetails(offered: readonly SystemSwipeyCard[]) {
  const cards = useMemo(() => offered.filter(({ isEnabled }) => isEnabled), [offered]);
  const activeCardIndex = getActiveCardIndex(
    cards.map(({ cardType }) => cardType),
    {
      hasStreaks: useAbTest('streaks'),
      streakCompletedDate: useDismissedValue('streakCompletedDate'),
      currentSwipeyCardIndex: useRedux((state) => state.dashboard.currentSwipeyCardIndex),
    },
  );
  return { cards, activeCardIndex };
}
