/*
 * Shows transactions in a card with two sort tabs and a button that switches between the first ten
 * and the full list. The selected tab and the expanded state are independent, so changing the
 * order keeps the list expanded or collapsed. Nothing is rendered for an empty list.
 */
import { useState } from 'react';
import { TransactionRow } from '~/components/transactions/row/TransactionRow';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { FooterButton } from '../../FooterButton';
import { SpentTransactions_ViewerFragmentDoc as ViewerDocument } from './SpentTransactions.generated';
import { Tabs } from './Tabs';

type Spent = { date: string; amount: number };

/**
 * Both comparators sort in descending order: amounts 5 and 20 give 15, which puts 20 first. Dates
 * are compared as text, so the newest comes first as long as the strings sort chronologically, as
 * ISO dates do.
 */
const TABS = {
  byAmount: { label: 'By Amount', sortOrder: (a: Spent, b: Spent) => b.amount - a.amount },
  byDate: { label: 'By Date', sortOrder: (a: Spent, b: Spent) => b.date.localeCompare(a.date) },
};

const AT_FIRST = 10;

/** Lists a week's transactions instead of its categories, because a week has few transactions. */
export function SpentTransactions({ viewer }: { viewer: FragmentType<typeof ViewerDocument> }) {
  const all = useMemoizedNodesFromConnection(getFragment(ViewerDocument, viewer).spentTransactions);
  const [selected, setSelected] = useState<keyof typeof TABS>('byAmount');
  const [showAll, setShowAll] = useState(false);
  if (all.length === 0) return null;

  // The copy is needed because `sort` works in place and would reorder the memoized array. Sorting
  // comes before slicing so that the ten rows are the top ten of the whole list.
  const shown = [...all].sort(TABS[selected].sortOrder).slice(0, showAll ? undefined : AT_FIRST);
  return (
    <>
      <Tabs tabs={TABS} selected={selected} setSelected={setSelected} />
      {shown.map((transaction, index) => (
        <TransactionRow
          key={transaction.id}
          transaction={transaction}
          isInCard
          hasBorder={index < shown.length - 1}
        />
      ))}
      {all.length > AT_FIRST && (
        <FooterButton
          label={showAll ? 'See Less' : 'See More'}
          onPress={() => setShowAll(!showAll)}
        />
      )}
    </>
  );
}
