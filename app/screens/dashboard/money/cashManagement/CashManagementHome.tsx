/*
 * Fills the cash management screen with a heading on a subtle background.
 */
import { Box, Text } from '~/component-library';

export const CashManagementHome = () => (
  <Box flex={1} p={3} color="qz-color-surface-subtle">
    <Text.HeadingLarge accessibilityRole="header">Cash Management L2 Screen</Text.HeadingLarge>
  </Box>
);
