import { Box, Link, Spinner, Text } from '~/component-library';
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import type { PagingState } from '~/components/transactions/lists/PagedConnectionQuery';
import { CategoryScreenV2EmptyState } from './CategoryScreenV2EmptyState';

interface Props {
  paging: PagingState<unknown>;
  totalNumberOfTransactions: number | null;
  figuresError: Error | undefined;
}

export const LoadMoreTransactions = ({
  count,
  onPress,
}: {
  count: number;
  onPress: () => void;
}) => <Link label={`Load ${count} more`} onPress={onPress} />;

/**
 * Shows a spinner, a link to load more, or a message if there are no transactions. Leaves room for
 * the filter button that floats over the list.
 */
export function ListEnd({ paging, totalNumberOfTransactions: total, figuresError }: Props) {
  const { connectionNodes: nodes, isOutdated, paginating, loadNextPage } = paging;
  // The transactions and the totals load separately. Waits for both, so that the user sees only one
  // message if both fail.
  const isRefreshing = paging.refetching || total === null;
  useRefreshNotice(!isRefreshing && Boolean(figuresError ?? paging.refreshError));
  const isLoading = !nodes || isOutdated || paginating;
  if (!isLoading && nodes.length === 0) return <CategoryScreenV2EmptyState />;
  const left = (total ?? 0) - (nodes?.length ?? 0);
  return (
    <Box alignItems="center" gap={1} pt={3} pb={8}>
      {isLoading ? (
        <Spinner accessibilityLabel="Loading transactions" />
      ) : (
        loadNextPage && (
          <>
            {paging.hasPagingFailed && (
              <Text.LabelSmall color="qz-color-text-subtle">
                We couldn’t load more transactions.
              </Text.LabelSmall>
            )}
            {left > 0 && <LoadMoreTransactions count={left} onPress={loadNextPage} />}
          </>
        )
      )}
    </Box>
  );
}
