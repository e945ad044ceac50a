/*
 * Lists recent transactions on the dashboard, below a title and the entry to the category review.
 * The viewer fragment is read first, and each row then reads the fragment of its own transaction.
 * The first transaction has two uses: without it the whole section disappears, and its id tells
 * the review entry which transaction the user must have reached.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Card, CardTitle } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { TransactionRow } from '~/components/transactions/row/TransactionRow';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { CategoryReviewEntry } from './CategoryReviewEntry';
import {
  FirstFinancialReviewItem_ViewerFragmentDoc as ReviewDocument,
  RecentTransactionRow_TransactionFragmentDoc as RowDocument,
  RecentTransactionsCard_ViewerFragmentDoc as ViewerDocument,
} from './RecentTransactionsCard.generated';

/**
 * Shared by the rows, so they get the same handler on each render.
 */
const trackTap = () => trackEvent('Dashboard_RecentTransactionsCard Transaction Tapped');

function seeMore(): void {
  trackEvent('Dashboard_RecentTransactionsCard See All Tapped');
  void jumpToHomeScreen(Route.Home_Transactions);
}

const RecentTransactionRow = (props: {
  transaction: FragmentType<typeof RowDocument>;
  hasBorder: boolean;
}) => (
  <TransactionRow
    transaction={getFragment(RowDocument, props.transaction)}
    hasBorder={props.hasBorder}
    isInCard
    testID="recent_transaction_row"
    onPress={trackTap}
  />
);

export function RecentTransactionsCard({ viewer: fragment, props }: DashboardCardProps) {
  const viewer = getFragment(ViewerDocument, fragment);
  // Called before the early return to keep the order of hooks fixed, which is why the viewer may
  // still be missing here.
  const transactions = useMemoizedNodesFromConnection(viewer?.transactions);
  // Without props the card counts as not visible, so the small cards of a pending review stay
  // folded.
  const { isCardVisible = false, cardRef } = props ?? {};
  // Returning null also removes the title and the review entry, which needs the id of a first
  // transaction.
  if (!viewer || !transactions[0]) return null;

  // collapsable={false} keeps a native view behind cardRef, because Android may otherwise remove a
  // view that only lays out its children. The last row has a border too, which separates it from
  // the button.
  return (
    <>
      <Box mh={2}>
        <CardTitle title="Recent Transactions" />
      </Box>
      <CategoryReviewEntry
        lastTransactionId={transactions[0].id}
        hasFinancialReviewItems={
          getFragment(ReviewDocument, viewer).financialReview.edges.length > 0
        }
        isVisible={isCardVisible}
        margin={{ mh: 2, mb: 1.5 }}
      />
      <Card mh={2} mb={3}>
        <Box ref={cardRef} collapsable={false}>
          {transactions.map((transaction) => (
            <RecentTransactionRow key={transaction.id} transaction={transaction} hasBorder />
          ))}
          <Box m={2}>
            <Button label="See More" variant="secondary" width="full-width" onPress={seeMore} />
          </Box>
        </Box>
      </Card>
    </>
  );
}
