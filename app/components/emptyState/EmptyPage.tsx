/*
 * Centers a picture, a title and a description, with the caller's buttons below them. `LoadFailed`
 * uses the same layout for its error message.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';

interface Props {
  picture: ReactNode;
  title: string;
  description: string;
  /** The buttons below the description. */
  children: ReactNode;
}

/** Replaces a list that has nothing to show. */
export function EmptyPage({ picture, title, description, children }: Props) {
  // `flex={1}` fills the space of the parent, which must have a height of its own for the content
  // to be centered vertically.
  return (
    <Box flex={1} alignItems="center" justifyContent="center" ph={3} pv={4}>
      {picture}
      <Text.HeadingSmall align="center" accessibilityRole="header" style={{ marginTop: 24 }}>
        {title}
      </Text.HeadingSmall>
      <Text.ParagraphLarge
        align="center"
        color="qz-color-text-subtle"
        style={{ marginTop: 8, maxWidth: 320 }}
      >
        {description}
      </Text.ParagraphLarge>
      <Box alignSelf="stretch" mt={4} gap={2}>
        {children}
      </Box>
    </Box>
  );
}
