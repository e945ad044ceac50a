/*
 * Lays out a step of the agent activation: a picture, the texts and optional children scroll,
 * while the main button stays in the footer.
 */
import type { ReactNode } from 'react';
import { Box, Link, ScreenTitle, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { FooterButton, type FooterButtonProps } from '~/components/onboarding/FooterButton';

export const AGENT_PRODUCT_DISPLAY_NAME = 'AI agent';

interface Props {
  title: string | undefined;
  description: string;
  picture: ReactNode;
  /**
   * Read aloud in place of the picture, because the box around it is a single accessible image.
   */
  pictureLabel: string;
  button: FooterButtonProps;
  /**
   * Without it, the footer has no “Activate later” link.
   */
  onActivateLater?: () => void;
  children?: ReactNode;
}

/**
 * `texts` is what remains, `title` and `description`. A new prop that isn't destructured here
 * would also be passed to `ScreenTitle`.
 */
export const AgentStep = ({
  picture,
  pictureLabel,
  button,
  onActivateLater,
  children,
  ...texts
}: Props) => (
  <ScrollBoxWithFooter_Deprecated
    color="qz-color-surface-default"
    keyboardShouldPersistTaps="handled"
    footer={
      <FooterButton {...button} childLocation="bottom">
        {onActivateLater && (
          <Link mt={2} alignSelf="center" label="Activate later" onPress={onActivateLater} />
        )}
      </FooterButton>
    }
  >
    <Box p={3} pt={1} gap={2}>
      <Box
        alignSelf="flex-start"
        accessible
        accessibilityRole="image"
        accessibilityLabel={pictureLabel}
      >
        {picture}
      </Box>
      <ScreenTitle {...texts} />
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
