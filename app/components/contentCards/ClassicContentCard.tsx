/*
 * Lays out a content card with its text on the left, a small square image on the right and the
 * link below both.
 */
import { Box, Image, Row } from '~/component-library';
import { ContentCardFrame, type ContentCardProps } from './ContentCardFrame';
import { ContentCardLink, ContentCardText } from './ContentCardParts';

/**
 * The press handler goes to the link and the other props to the frame. The text takes at most 75%
 * of the row and may shrink further, which leaves room for the image.
 */
export function ClassicContentCard({ onPress, ...frame }: ContentCardProps) {
  const { card } = frame;
  return (
    <ContentCardFrame {...frame}>
      <Box p={2} gap={2}>
        <Row alignItems="center" justifyContent="space-between" gap={1}>
          <ContentCardText card={card} maxWidth="75%" flexShrink={1} />
          {card.image ? (
            <Image
              source={{ uri: card.image }}
              width={80}
              height={80}
              borderRadius="qz-dimension-border-radius-medium"
            />
          ) : null}
        </Row>
        <ContentCardLink card={card} onPress={onPress} />
      </Box>
    </ContentCardFrame>
  );
}
