/*
 * Puts a card's content under a title with a dismiss button, and reports an impression when the
 * card enters the viewport.
 */
import type { ReactNode } from 'react';
import { Card, CardTitle, type SpacingProps } from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import type { ContentCard } from '~/platform/messaging/types';

/**
 * Each handler receives the card, so one set of handlers can serve a whole list.
 */
export interface ContentCardHandlers {
  onPress: (card: ContentCard) => void;
  onDismiss: (card: ContentCard) => void;
  onImpression: (card: ContentCard) => void;
}

export interface ContentCardProps extends ContentCardHandlers, SpacingProps {
  card: ContentCard;
}

/**
 * The content draws its own press target, so the frame takes no onPress. Callers split it off
 * first, because leftover props are spread onto the card.
 */
type Props = Omit<ContentCardProps, 'onPress'> & { children: ReactNode };

export const ContentCardFrame = ({ card, onDismiss, onImpression, children, ...layout }: Props) => (
  <ImpressionAwareView fillParent={false} onEnterViewport={() => onImpression(card)}>
    <Card
      {...layout}
      title={
        <CardTitle
          title={card.extras.label ?? ''}
          rightContent="dismissable"
          accessibilityLabel="dismiss card"
          onPress={() => onDismiss(card)}
        />
      }
    >
      {children}
    </Card>
  </ImpressionAwareView>
);
