/*
 * Draws one affiliate offer and reports when it is seen or pressed. The optional index selects the
 * layout: without it the offer stands alone at full width, and with it the card is one of several
 * with a common minimum height. Both events share the same base fields, and a press is reported
 * before the link opens.
 */
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import {
  Box,
  Button,
  Card,
  CardFooter,
  CardMedia,
  CardText,
  Pictogram,
  type PictogramName,
  ServiceLogo,
} from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { openLink } from '~/navigation/helpers/openLink';
import { AffiliateOfferFragmentDoc } from './Offers.generated';

/**
 * Exported because the surrounding list uses it both as the card width and to work out its
 * snapping distance.
 */
export const AFFILIATE_OFFER_CARD_SIZE = 230;

/**
 * The keys are offer names and must match them exactly. A name that is not listed gives undefined,
 * which leads to the default pictogram.
 */
const PICTOGRAMS = new Map<string, PictogramName>([
  ['Arbor', 'energyGreen'],
  ['ArborNoService', 'energyGreen'],
  ['Credible', 'studentLoanPayment'],
  ['CreditScore', 'creditScore'],
  ['LevelCredit', 'creditScore'],
  ['TrellisCarInsurance', 'car'],
  ['TrellisAutoLoan', 'car'],
  ['TrellisGas', 'car'],
  ['Insurify', 'car'],
]);

const AffiliatePictogram = ({
  pictogram = 'savePiggyBank',
}: {
  /**
   * Undefined is allowed explicitly because the map lookup passes it for unknown names. The
   * parameter default then applies; null would not trigger it.
   */
  pictogram?: PictogramName | undefined;
}) => <Pictogram name={pictogram} />;

interface Props {
  offer: FragmentType<typeof AffiliateOfferFragmentDoc>;
  /**
   * The position among several offers. Undefined for a single offer, which takes up the full width.
   */
  index?: number;
}

export function AffiliateOfferCard({ offer, index }: Props) {
  const { name, title, description, cta, link, subscription } = getFragment(
    AffiliateOfferFragmentDoc,
    offer,
  );
  const pictogram = <AffiliatePictogram pictogram={PICTOGRAMS.get(name)} />;
  // Compares with undefined because 0 is a valid index: a truthiness check would give the first of
  // several offers the single layout.
  const isAlone = index === undefined;
  const event = { serviceOfferName: name, position: 'dashboard card', link };

  const follow = () => {
    trackOfferEvent({ ...event, type: 'click', index });
    openLink(link);
  };
  return (
    <ImpressionAwareView
      fillParent={!isAlone}
      onEnterViewport={() => trackOfferEvent({ ...event, type: 'impression', index: index ?? 0 })}
    >
      <Card {...(!isAlone && { minHeight: 340, flexGrow: 1 })}>
        {isAlone ? (
          <CardMedia
            mediaType="pictoLeft"
            isCustomPicto={pictogram}
            headline={title}
            description={description}
          />
        ) : (
          <Box flexGrow={1}>
            <Box ml={2} mt={1}>
              <CardMedia isCustomPicto={pictogram} />
            </Box>
            <CardText headline={title} description={description} />
          </Box>
        )}
        {subscription && (
          <Box position="absolute" top={12} left={12}>
            <ServiceLogo subscription={subscription} size={32} />
          </Box>
        )}
        <CardFooter
          footerType="singleButton"
          button={
            <Button
              label={cta}
              variant="secondary"
              size={isAlone ? 'large' : 'medium'}
              onPress={follow}
            />
          }
        />
      </Card>
    </ImpressionAwareView>
  );
}
