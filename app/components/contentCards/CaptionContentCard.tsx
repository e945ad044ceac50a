/*
 * Lays out a content card with a full-width image on top and the text and link below it. The
 * shared frame adds the title, dismissal and impression tracking.
 */
import { Box, Image } from '~/component-library';
import { ContentCardFrame, type ContentCardProps } from './ContentCardFrame';
import { ContentCardLink, ContentCardText } from './ContentCardParts';

/**
 * The lower corners stay square because the text continues directly below the image.
 */
const TOP_CORNERS = {
  topLeft: 'qz-dimension-border-radius-large',
  topRight: 'qz-dimension-border-radius-large',
} as const;

/**
 * The image height follows from its width: a ratio of 2 makes it half as high as wide, and a
 * missing ratio makes it square.
 */
export function CaptionContentCard({ onPress, ...frame }: ContentCardProps) {
  const { card } = frame;
  return (
    <ContentCardFrame {...frame}>
      {card.image ? (
        <Box borderRadius={TOP_CORNERS} overflow="hidden">
          <Image
            source={{ uri: card.image }}
            style={{ width: '100%', aspectRatio: card.imageAspectRatio ?? 1 }}
          />
        </Box>
      ) : null}
      <Box p={2} gap={2}>
        <ContentCardText card={card} />
        <ContentCardLink card={card} onPress={onPress} />
      </Box>
    </ContentCardFrame>
  );
}
