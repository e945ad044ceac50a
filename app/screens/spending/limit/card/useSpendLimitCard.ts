/*
 * Gathers the props for every part of the spend limit card. The viewer is read from its fragment
 * once and passed to the projection hook along with the date and chart height. The chart data goes
 * straight through, while the rest, together with two facts about today, forms the month from
 * which the title, header and rows are derived.
 */
import { DateTime } from 'luxon';
import { useSpendLimitProjection } from '~/components/spending/useSpendLimitProjection';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import type { SpendLimitEntryPoint } from '~/models/spending/SpendLimitEntryPoint';
import { useSpendLimitCardProjectionRow, useSpendLimitCardSpendLimitRow } from './limitRows';
import { SpendLimitCard_ViewerFragmentDoc as ViewerDocument } from './SpendLimitCard.generated';
import { useSpendLimitCardHeader } from './SpendLimitCardHeader';

export interface SpendLimitCardProps {
  /** Today, or the end of a past month. */
  date: DateTime;
  spendLimitViewerFragment: FragmentType<typeof ViewerDocument>;
  entryPoint: SpendLimitEntryPoint;
}

export function useSpendLimitCard(card: SpendLimitCardProps & { chartHeight: number }) {
  const viewer = getFragment(ViewerDocument, card.spendLimitViewerFragment);
  // The viewer must come after the spread, because the card props hold the unread fragment under
  // the same name.
  const { chartData, ...projection } = useSpendLimitProjection({
    ...card,
    spendLimitViewerFragment: viewer,
  });
  // The start of this month already counts as current. The budget check reads limitNow, because
  // the type of an earlier month can differ from today's.
  const month = {
    ...projection,
    isCurrentMonth: card.date >= DateTime.now().startOf('month'),
    isBudgetNow: viewer.limitNow?.spendLimitType === 'budget',
  };
  return {
    titleText: month.isCurrentMonth ? 'How Are You Doing?' : 'How Did You Do?',
    headerProps: useSpendLimitCardHeader(month),
    chartData,
    spendLimitRowProps: useSpendLimitCardSpendLimitRow(month),
    projectionRowProps: useSpendLimitCardProjectionRow(month),
  };
}
