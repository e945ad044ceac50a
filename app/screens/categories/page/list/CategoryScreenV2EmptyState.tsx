/*
 * Renders the centred message that ListEnd returns instead of its usual footer once loading has
 * finished and there are no transactions.
 */
import { Box, Text } from '~/component-library';

export const CategoryScreenV2EmptyState = () => (
  <Box ph={4} pv={6} gap={1}>
    <Text.LabelRegular align="center">No transactions found</Text.LabelRegular>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      You don&apos;t have any transactions for the selected filters. Tap the filter icon above to
      change or clear filters.
    </Text.ParagraphRegular>
  </Box>
);
