/*
 * Fixes two options of the shared history page, hiding the label and supplying the range filler,
 * so callers can't pass either; the children go in a box that grows down to the bottom safe area.
 */
import { DateTime } from 'luxon';
import { SafeAreaBox } from '~/component-library';
import { HistoryPage, type HistoryPageProps } from '~/components/accounts/balance/HistoryPage';
import { type Histories, padHistory } from '~/models/netWorth/padHistory';

type Props = Omit<HistoryPageProps, 'isManualAccount' | 'showLabel' | 'fillRange'>;

const EDGES = ['bottom'] as const;

/**
 * Kept outside the component so that its identity stays the same between renders.
 */
const fillRange = (histories: Histories, months: number) =>
  padHistory(histories, months, DateTime.local());

/** What an asset, its loan or the equity between them has been worth. */
export const AssetHistoryPage = ({ children, ...page }: Props) => (
  <HistoryPage {...page} showLabel={false} fillRange={fillRange}>
    <SafeAreaBox edges={EDGES} flexGrow={1}>
      {children}
    </SafeAreaBox>
  </HistoryPage>
);
