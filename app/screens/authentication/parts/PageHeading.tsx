/*
 * Stacks a page’s title above its subdued explanation, and marks the title as a header for screen
 * readers.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';

interface Props {
  title: string;
  children: ReactNode;
}

export const PageHeading = ({ title, children }: Props) => (
  <Box gap={1.5}>
    <Text.HeadingLarge accessibilityRole="header">{title}</Text.HeadingLarge>
    <Text.ParagraphLarge color="qz-color-text-subtle">{children}</Text.ParagraphLarge>
  </Box>
);
