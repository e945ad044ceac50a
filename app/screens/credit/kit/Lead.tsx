import type { ReactNode } from 'react';
import { EmojiIcon, type EmojiName, Row, Text } from '~/component-library';

/** The first sentence in a card on a credit factor's page, next to an emoji. */
export const Lead = ({ emoji, children }: { emoji: EmojiName; children: ReactNode }) => (
  <Row p={2.5} gap={1.5} alignItems="flex-start">
    <EmojiIcon emoji={emoji} />
    <Text.ParagraphRegular flex={1} color="qz-color-text-subtle">
      {children}
    </Text.ParagraphRegular>
  </Row>
);
