/*
 * Lays out a titled page in a scroll box, with an optional picture above the title, further
 * content below the text and an optional button in the footer.
 */
import type { ReactNode } from 'react';
import { Box, ScrollBoxWithFooter_Deprecated, Text } from '~/component-library';

interface Props {
  title: string;
  text: string;
  picture?: ReactNode;
  /**
   * Without a button there is no footer, and the scroll box also drops its shadow and padding.
   */
  button?: ReactNode;
  children?: ReactNode;
}

export const ChecklistPage = ({ title, text, picture, button, children }: Props) => (
  <ScrollBoxWithFooter_Deprecated
    color="qz-color-surface-default"
    disableShadow={!button}
    disablePadding={!button}
    removeBottomPadding={!button}
    footer={
      button && (
        <Box mh={3} mt={2}>
          {button}
        </Box>
      )
    }
  >
    <Box p={3} pt={1}>
      {picture}
      <Text.HeadingRegular accessibilityRole="header">{title}</Text.HeadingRegular>
      <Box mt={1}>
        <Text.ParagraphLarge color="qz-color-text-subtle">{text}</Text.ParagraphLarge>
      </Box>
      {children}
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
