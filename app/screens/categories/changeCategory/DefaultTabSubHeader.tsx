/*
 * Shows the heading above the categories, with the transaction's label on a single line below it
 * unless the label is empty.
 */
import { Box, Text } from '~/component-library';

export const DefaultTabSubHeader = ({ transactionLabel }: { transactionLabel: string }) => (
  <Box ph={2.5} pt={3} pb={2} gap={1}>
    <Text.LabelLarge align="left" accessibilityRole="header">
      Categories
    </Text.LabelLarge>
    {transactionLabel !== '' && (
      <Text.Tracked color="qz-color-text-subtle" numberOfLines={1}>
        {transactionLabel}
      </Text.Tracked>
    )}
  </Box>
);
