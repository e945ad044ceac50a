/*
 * Draws a marketing card that consists of nothing but a pressable picture. The frame gets every
 * prop except `onPress`, which this component keeps for the picture and calls with the whole card.
 */
import { Image, Pressable } from '~/component-library';
import { ContentCardFrame, type ContentCardProps } from './ContentCardFrame';
import { useImageAspectRatio } from './useImageAspectRatio';

export function ImageOnlyContentCard({ onPress, ...frame }: ContentCardProps) {
  const { card } = frame;
  const aspectRatio = useImageAspectRatio(card);
  return (
    <ContentCardFrame {...frame}>
      <Pressable
        accessibilityLabel="click content card"
        accessibilityHint={card.title}
        borderRadius="qz-dimension-border-radius-large"
        overflow="hidden"
        onPress={() => onPress(card)}
      >
        <Image source={{ uri: card.image }} style={{ width: '100%', aspectRatio }} />
      </Pressable>
    </ContentCardFrame>
  );
}
