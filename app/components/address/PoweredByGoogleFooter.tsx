/*
 * Shows a fixed attribution. Only the bottom corners are rounded, because it serves as the footer
 * of the suggestion list.
 */
import { Box, Text } from '~/component-library';

export const PoweredByGoogleFooter = () => (
  <Box
    p={1}
    backgroundColor="qz-component-input-fill-default"
    borderRadius={{
      bottomLeft: 'qz-dimension-border-radius-medium',
      bottomRight: 'qz-dimension-border-radius-medium',
    }}
  >
    <Text.CaptionRegular align="center" color="qz-color-text-subtle">
      Powered by Google
    </Text.CaptionRegular>
  </Box>
);
