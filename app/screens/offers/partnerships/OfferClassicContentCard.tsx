/*
 * Draws one offer as a card and tells the parent when it comes into view and when its button is
 * pressed. Both callbacks receive the whole card, so a parent can use the same two handlers for a
 * list of cards. The top row exists only if there is an image or a callout; without an image the
 * callout still sits at the right edge.
 */
import { Button, Card, CardFooter, CardText, Chip, Image, Row } from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import type { ContentCard } from '~/platform/messaging/types';

interface Props {
  card: ContentCard;
  onPress: (card: ContentCard) => void;
  onImpression: (card: ContentCard) => void;
}

export function OfferClassicContentCard({ card, onPress, onImpression }: Props) {
  const { image, title, cardDescription, extras } = card;
  // An empty domain falls back too, which `??` would not do. A card titled “Save” without a domain
  // is read aloud as “Learn More, Save”.
  const label = card.domain || 'Learn More';
  return (
    <ImpressionAwareView fillParent={false} onEnterViewport={() => onImpression(card)}>
      <Card variant="secondary" mb={2}>
        {image || extras.offer_callout ? (
          <Row
            ph={3}
            pt={3}
            alignItems="center"
            justifyContent={image ? 'space-between' : 'flex-end'}
          >
            {image ? (
              <Image
                source={{ uri: image }}
                width={34}
                height={34}
                borderRadius="qz-dimension-border-radius-large"
              />
            ) : null}
            {extras.offer_callout ? (
              <Chip variant="secondary" label={extras.offer_callout} />
            ) : null}
          </Row>
        ) : null}
        <CardText headline={title} description={cardDescription} />
        <CardFooter
          footerType="singleButton"
          button={
            <Button
              label={label}
              accessibilityLabel={title ? `${label}, ${title}` : label}
              onPress={() => onPress(card)}
            />
          }
        />
      </Card>
    </ImpressionAwareView>
  );
}
