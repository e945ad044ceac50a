/*
 * Frames the lists of a period: it picks between a loader, an empty message and the header with
 * the list. Callers run the query and pass both its state and the entries.
 */
import type { ReactNode } from 'react';
import { SafeAreaBox, ScreenLoader, SectionHeader } from '~/component-library';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { EmptyState } from './emptyStates';
import { useGetSectionHeaderProps } from './useGetSectionHeaderProps';

export interface PeriodListProps {
  timePeriod: TimePeriod;
  popModal: () => void;
}

interface Props extends PeriodListProps {
  query: { fetching: boolean; data?: unknown };
  entries: readonly { amount: number }[];
  renderEmpty?: (timePeriodText: string) => ReactNode;
  children: ReactNode;
}

/** Shows a list below its period and total. If the list is empty, shows a message instead. */
export function PeriodList({ timePeriod, popModal, query, entries, renderEmpty, children }: Props) {
  const header = useGetSectionHeaderProps({ timePeriod, transactions: entries });
  // This check must precede the empty check, because entries are also empty while loading and the
  // empty message would flash up. A query that ended without data stops here too, with `loading`
  // false.
  if (query.fetching || !query.data) return <ScreenLoader loading={query.fetching} />;
  if (entries.length === 0)
    return renderEmpty?.(header.label) ?? <EmptyState popModal={popModal} />;
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="qz-color-surface-default">
      <SectionHeader {...header} />
      {children}
    </SafeAreaBox>
  );
}
