/*
 * Provides the text block and the link button that the captioned and classic layouts share.
 */
import { Box, Button, Text, type BoxProps } from '~/component-library';
import type { ContentCardProps } from './ContentCardFrame';

/**
 * The caller's box props come after the default gap and can therefore override it.
 */
export const ContentCardText = ({ card, ...box }: Pick<ContentCardProps, 'card'> & BoxProps) => (
  <Box gap={0.5} {...box}>
    <Text.LabelRegular weight="demibold">{card.title}</Text.LabelRegular>
    <Text.ParagraphRegular color="qz-color-text-subtle">
      {card.cardDescription}
    </Text.ParagraphRegular>
  </Box>
);

/**
 * A card without a URL gets no button.
 */
export const ContentCardLink = ({ card, onPress }: Pick<ContentCardProps, 'card' | 'onPress'>) =>
  card.url ? (
    <Button
      variant="secondary"
      size="medium"
      width="full-width"
      label={card.domain ?? ''}
      onPress={() => onPress(card)}
    />
  ) : null;
