/*
 * Renders one recommendation and reports when it scrolls into view. The texts can be null, since
 * an offer may have none for a low score, and are then shown as empty. Pressing the button runs
 * the `action` that `createCardList` prepared, which does its own tracking.
 */
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { Box, Button, Card, CardFooter, CardMedia, CardText, Image } from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import type { Recommendation } from './createCardList';
import { OFFER_POSITION } from './CreditOffer';

const PICTURE = 64;

export function RecommendationCard({
  name,
  circleColor,
  image,
  title,
  description,
  cta,
  link,
  action,
  index,
}: Recommendation & { index: number }) {
  const reportImpression = () => {
    // This offer reports no impressions, although `openOffer` still tracks a tap on it.
    if (name !== 'IDTheft')
      trackOfferEvent({
        serviceOfferName: name,
        type: 'impression',
        position: OFFER_POSITION,
        index,
        link,
      });
  };
  const picture = (
    <Box
      ml={2.5}
      mt={2}
      width={PICTURE}
      height={PICTURE}
      borderRadius="qz-dimension-border-radius-round"
      style={{ backgroundColor: circleColor }}
    >
      <Image source={{ uri: image }} width={PICTURE} height={PICTURE} aria-hidden />
    </Box>
  );
  // The minimum height and the growing empty box let the cards fill the row's height, whatever the
  // length of their texts.
  return (
    <ImpressionAwareView onEnterViewport={reportImpression} fillParent>
      <Card
        width={230}
        minHeight={300}
        flexGrow={1}
        media={<CardMedia mediaType="imageSmall" image={picture} />}
        text={<CardText headline={title ?? ''} description={description ?? ''} />}
        footer={
          <CardFooter
            footerType="singleButton"
            button={<Button label={cta ?? ''} variant="secondary" size="medium" onPress={action} />}
          />
        }
      >
        <Box flexGrow={1} />
      </Card>
    </ImpressionAwareView>
  );
}
