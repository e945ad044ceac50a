/*
 * Lays out one step of entering income by hand, with the heading and text above the step's own
 * content and the buttons in the footer. Only the heading block and the footer are padded here, so
 * children reach the edges and bring their own spacing.
 */
import type { ReactNode } from 'react';
import { Box, ScrollBoxWithFooter_Deprecated, Text } from '~/component-library';

interface Props {
  heading: string;
  paragraph: string;
  footer: ReactNode;
  children?: ReactNode;
}

export const ManualIncomeStep = ({ heading, paragraph, footer, children }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    disablePadding
    footer={
      <Box ph={3} pt={2} gap={2}>
        {footer}
      </Box>
    }
  >
    <Box ph={3} pt={2} pb={3} gap={2}>
      <Text.HeadingRegular accessibilityRole="header">{heading}</Text.HeadingRegular>
      <Text.ParagraphLarge color="qz-color-text-subtle">{paragraph}</Text.ParagraphLarge>
    </Box>
    {children}
  </ScrollBoxWithFooter_Deprecated>
);
