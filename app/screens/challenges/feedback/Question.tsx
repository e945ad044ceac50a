/*
 * Lays out a feedback question: the title, marked as a header for screen readers, a subdued hint
 * and the answer controls below.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';

export const Question = ({
  title,
  hint,
  children,
}: {
  title: string;
  hint: string;
  children: ReactNode;
}) => (
  <Box p={1} gap={3}>
    <Box gap={1} pr={3}>
      <Text.LabelLarge accessibilityRole="header">{title}</Text.LabelLarge>
      <Text.ParagraphRegular color="qz-color-text-subtle">{hint}</Text.ParagraphRegular>
    </Box>
    {children}
  </Box>
);
