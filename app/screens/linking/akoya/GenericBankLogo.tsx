/*
 * Draws a bank icon in a circle, which `accessible` makes a screen reader treat as one image named
 * "bank logo".
 */
import { Box, Icon } from '~/component-library';

export const GenericBankLogo = () => (
  <Box
    width={32}
    height={32}
    alignItems="center"
    justifyContent="center"
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor="qz-color-fill-default"
    accessible
    accessibilityRole="image"
    accessibilityLabel="bank logo"
  >
    <Icon name="accountBalance" size={20} />
  </Box>
);
