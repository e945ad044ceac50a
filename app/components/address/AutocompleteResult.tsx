/*
 * Draws one suggestion from plain props and knows nothing about where it comes from. An empty
 * `secondaryText` counts as missing, so it leaves no blank line.
 */
import type { ReactNode } from 'react';
import { Box, Row, Text } from '~/component-library';

interface Props {
  icon?: ReactNode;
  primaryText: string;
  secondaryText?: string | undefined;
}

export const AutocompleteResult = ({ icon, primaryText, secondaryText }: Props) => (
  <Row p={1.25} gap={1} alignItems="center" bb={1} borderColor="qz-color-border-default">
    {icon}
    <Box flex={1}>
      <Text.ParagraphLarge>{primaryText}</Text.ParagraphLarge>
      {secondaryText ? (
        <Text.ParagraphLarge size={14} lineHeight={20} color="qz-color-text-subtle">
          {secondaryText}
        </Text.ParagraphLarge>
      ) : null}
    </Box>
  </Row>
);
