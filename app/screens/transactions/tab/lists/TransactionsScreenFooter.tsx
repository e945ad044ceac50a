import { Box, Link, Spinner, Text } from '~/component-library';

interface Props {
  isLoadingNextPage: boolean;
  hasMore: boolean;
  /** Set only if the next page could not be loaded. */
  onRetry?: (() => void) | null | undefined;
}

/**
 * Shown below the last transaction: a spinner, an error message, or a note that there are no more.
 */
export const TransactionsScreenFooter = ({ isLoadingNextPage, hasMore, onRetry }: Props) => (
  <Box minHeight={96} alignItems="center" justifyContent="center" gap={1}>
    {isLoadingNextPage ? (
      <Spinner size="small" accessibilityLabel="Loading more transactions" />
    ) : onRetry ? (
      <>
        <Text.LabelSmall color="qz-color-text-subtle">
          We couldn’t load more transactions.
        </Text.LabelSmall>
        <Link label="Try again" onPress={onRetry} />
      </>
    ) : hasMore ? null : (
      <Text.LabelSmall align="center" color="qz-color-text-subtle">
        You&apos;ve reached the end!
      </Text.LabelSmall>
    )}
  </Box>
);
