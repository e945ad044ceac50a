/*
 * Renders a card with the first few transactions of a connection and a button that opens the
 * transactions filtered to this account. Without transactions, a short message takes the place of
 * the card, or nothing at all if the caller has turned the message off.
 */
import { Button, Card, CardFooter, Text } from '~/component-library';
import { useSetFilteredAccountIdsAndNavigate } from '~/components/transactions/filters/useSetFilteredAccountIdsAndNavigate';
import { CardTransactions } from '~/components/transactions/row/CardTransactions';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { RecentTransactions_TransactionConnectionFragmentDoc as connectionDocument } from './RecentTransactions.generated';

interface Props {
  accountNodeId: string;
  transactionConnection: FragmentType<typeof connectionDocument>;
  /**
   * Leaving this out or passing undefined counts as true, so the message is hidden only by an
   * explicit `false`.
   */
  showEmptyState?: boolean | undefined;
}

const SHOWN = 5;

/** Shows the latest transactions of an account, with a link to all of them. */
export function RecentTransactions({
  accountNodeId,
  transactionConnection,
  showEmptyState = true,
}: Props) {
  const { edges } = getFragment(connectionDocument, transactionConnection);
  // Has to stay above the early return for an empty list, because React requires the same hooks to
  // run on each render.
  const showAll = useSetFilteredAccountIdsAndNavigate();
  // Keeps the order in which the edges arrive and does not sort them, so the query has to deliver
  // the latest first. If there are fewer than five, they are all shown.
  const transactions = edges.slice(0, SHOWN).map(({ node }) => node);
  if (transactions.length === 0) {
    return showEmptyState ? (
      <Text.ParagraphRegular italic align="center" color="qz-color-text-subtle">
        You have no recent transactions to display for this account.
      </Text.ParagraphRegular>
    ) : null;
  }
  return (
    <Card
      title="Recent Transactions"
      footer={
        <CardFooter
          footerType="singleButton"
          hasBorder
          button={
            <Button variant="secondary" label="View All" onPress={() => showAll([accountNodeId])} />
          }
        />
      }
    >
      <CardTransactions transactions={transactions} />
    </Card>
  );
}
