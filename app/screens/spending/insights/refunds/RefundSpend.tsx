import { Box, Button, Card, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { TransactionRow } from '~/components/transactions/row/TransactionRow';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import {
  RefundSpendScreenDocument,
  type RefundSpendScreen_ViewerFragment,
} from './RefundSpend.generated';
import { RefundSpendCategoryScreenTitle, RefundSpendTitle } from './RefundSpendTitle';

interface Props {
  /**
   * Contains the refunds that the previous screen has loaded. The type is `object`, because several
   * screens open this one, each with its own GraphQL fragment.
   */
  viewer: object;
  context: 'spending' | 'category' | 'metacategory';
  transactionCategoryId?: string | undefined;
  /**
   * The dates that the previous screen shows. If missing, only the refunds in `viewer` are shown,
   * and they do not update when the user edits one.
   */
  period?: { gteDate: string; ltDate: string } | undefined;
  popModal: () => void;
}

export function RefundSpend({ viewer, context, transactionCategoryId, period, popModal }: Props) {
  const categoryId = context === 'category' ? transactionCategoryId : undefined;
  // Updates the list when the user edits a refund. Until this query has loaded, the list shows the
  // refunds in `viewer`.
  const [{ data }] = useQuery({
    query: RefundSpendScreenDocument,
    variables: { ...period, ...(categoryId && { transactionCategoryIds: [categoryId] }) },
    pause: !period,
    isEssential: true,
  });
  const { flaggedTransaction } = data?.viewer ?? (viewer as RefundSpendScreen_ViewerFragment);
  const refunds = useMemoizedNodesFromConnection(flaggedTransaction.negativeSpendTransactions);
  const count = flaggedTransaction.totalCount ?? refunds.length;

  return (
    <ScrollBoxWithFooter_Deprecated
      footer={<Button mh={3} mt={2} label="Continue" onPress={popModal} />}
    >
      <Box p={3} gap={3}>
        {categoryId ? (
          <RefundSpendCategoryScreenTitle
            transactionCount={count}
            transactionCategoryId={categoryId}
          />
        ) : (
          <RefundSpendTitle transactionCount={count} />
        )}
        {refunds.length > 0 && (
          <Card variant="secondary">
            {refunds.map((refund, index) => (
              <TransactionRow
                key={refund.id}
                transaction={refund}
                isInCard
                hasBorder={index < refunds.length - 1}
              />
            ))}
          </Card>
        )}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
