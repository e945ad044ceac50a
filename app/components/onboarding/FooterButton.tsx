/*
 * Draws a full-width button in a padded box for the bottom of a page, with optional content above
 * or below it. OnboardingFooterButton builds on it.
 */
import type { ReactNode } from 'react';
import {
  Box,
  Button,
  useMediaQueries,
  type ButtonProps,
  type ColorName,
  type ShadowName,
} from '~/component-library';

export interface FooterButtonProps extends Pick<
  ButtonProps,
  'label' | 'onPress' | 'isDisabled' | 'isLoading' | 'variant' | 'mb'
> {
  /**
   * Colors the box around the button, not the button itself.
   */
  background?: ColorName | undefined;
  shadow?: ShadowName | undefined;
  disableTopPadding?: boolean | undefined;
  children?: ReactNode;
  /**
   * Children go above the button unless this is 'bottom'.
   */
  childLocation?: 'top' | 'bottom' | undefined;
}

export function FooterButton({
  variant = 'primary',
  mb = 0,
  background = 'qz-color-surface-default',
  shadow,
  disableTopPadding = false,
  children,
  childLocation = 'top',
  ...button
}: FooterButtonProps) {
  // Small screens get the medium button, which leaves more room for the page.
  const { isSmallScreen } = useMediaQueries();
  return (
    <Box ph={3} pt={disableTopPadding ? 0 : 3} backgroundColor={background} shadow={shadow}>
      {childLocation === 'top' && children}
      <Button
        {...button}
        variant={variant}
        mb={mb}
        width="auto"
        size={isSmallScreen ? 'medium' : 'large'}
      />
      {childLocation === 'bottom' && children}
    </Box>
  );
}
