/*
 * Wraps FooterButton for onboarding pages: the button settings go to the button, and the remaining
 * box props go to an outer box.
 */
import type { ReactNode } from 'react';
import { Box, type BoxProps } from '~/component-library';
import { FooterButton, type FooterButtonProps } from './FooterButton';

interface Props
  extends
    BoxProps,
    Pick<
      FooterButtonProps,
      'label' | 'onPress' | 'isDisabled' | 'isLoading' | 'variant' | 'background'
    > {
  /** Appears below the button. */
  link?: ReactNode;
  /**
   * Uses a shadow named for the negative direction.
   */
  hasShadow?: boolean;
  footerButtonMarginBottom?: number;
}

/**
 * An omitted variant or background arrives as undefined, so the defaults of FooterButton still
 * apply.
 */
export const OnboardingFooterButton = ({
  label,
  onPress,
  isDisabled,
  isLoading,
  variant,
  background,
  link,
  hasShadow = false,
  footerButtonMarginBottom = 0,
  ...box
}: Props) => (
  <Box {...box}>
    <FooterButton
      {...{ label, onPress, isDisabled, isLoading, variant, background }}
      mb={footerButtonMarginBottom}
      shadow={hasShadow ? 'largeNegative' : undefined}
      childLocation="bottom"
    >
      {link}
    </FooterButton>
  </Box>
);
