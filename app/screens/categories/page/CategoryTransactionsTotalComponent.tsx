/*
 * Forms the footer of the category screens. The caller formats the amount, and the minimum row
 * height keeps the footer from collapsing when the spinner and the text replace each other.
 */
import { Row, SafeAreaBox, Spinner, Text } from '~/component-library';

/** Shows the total below the list, or a spinner if `transactionsTotal` is null. */
export const CategoryTransactionsTotalComponent = ({
  transactionsTotal,
}: {
  /**
   * Only null means loading. A sum of 0 arrives as formatted text and is shown as a total.
   */
  transactionsTotal: string | null;
}) => (
  <SafeAreaBox
    edges={['bottom']}
    bt={1}
    borderColor="qz-color-border-default"
    backgroundColor="qz-color-fill-default"
  >
    <Row minHeight={80} ph={2.5} gap={2} alignItems="center" justifyContent="space-between">
      <Text.ParagraphRegular color="qz-color-text-subtle">
        Total of Transactions
      </Text.ParagraphRegular>
      {transactionsTotal === null ? (
        <Spinner size="small" accessibilityLabel="Loading total" />
      ) : (
        <Text.HeadingXSmall testID="transactions_total">{transactionsTotal}</Text.HeadingXSmall>
      )}
    </Row>
  </SafeAreaBox>
);
