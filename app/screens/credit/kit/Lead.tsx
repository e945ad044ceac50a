import type { ReactNode } from 'react';
import { EmojiIcon, type EmojiName, Row, Text } from '~/component-library';

/** The sentence with which a card opens. */
export const Lead = ({ emoji, children }: { emoji: EmojiName; children: ReactNode }) => (
  <Row p={2.5} gap={1.5} alignItems="flex-start">
    <EmojiIcon emoji={emoji} />
    <Text.ParagraphRegular flex={1} color="qz-color-text-subtle">
      {children}
    </Text.ParagraphRegular>
  </Row>
);
