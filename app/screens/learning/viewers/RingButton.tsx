/*
 * Wraps a subtle icon button in a round border; the caller supplies icon, label and press handler.
 */
import { Box, ButtonIcon, type ButtonIconProps } from '~/component-library';

export const RingButton = (
  button: Pick<ButtonIconProps, 'icon' | 'accessibilityLabel' | 'onPress'>,
) => (
  <Box b={2} borderColor="qz-color-border-bold" borderRadius="qz-dimension-border-radius-round">
    <ButtonIcon variant="subtle" {...button} />
  </Box>
);
