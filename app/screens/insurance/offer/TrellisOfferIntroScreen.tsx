/*
 * Introduces the car insurance offer by passing `OfferScreenV3` either a matching alert from the
 * server or a built-in replacement. Whichever is used, its buttons open the Trellis modal with the
 * given query parameters, because `actionHandler` takes the place of following the action's link.
 */
import { useTheme, type AnyColor } from '~/component-library';
import { URLS } from '~/config/URLS';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { QueryParams } from '~/utilities/links/QueryParams';
import { OfferScreenV3 } from './OfferScreenV3';
import { useMobileAlerts, type OfferRecord } from './useMobileAlerts';

/**
 * An alert matches by its exact name. With several matches, the first in the server's order wins,
 * not the first in this list.
 */
const INSURANCE_OFFERS = ['Gabi', 'TrellisCarInsurance'];

const builtInOffer = (color: AnyColor): OfferRecord => ({
  _id: '',
  name: 'TrellisCarInsurance',
  type: 'offer',
  title: '',
  message:
    'You may be able to lower your insurance payment by quickly comparing rates from multiple providers.',
  backgroundImageUrl: '/images/offers/background/insurance.png',
  screen: {
    color,
    title: 'Quickly see if we can lower your insurance rates.',
    description: '',
    actions: [{ title: 'Get a quote', isSolid: true, url: URLS.SAVVY_OFFER_URL }],
  },
});

export function TrellisOfferIntroScreen({ queryParams }: { queryParams: QueryParams }) {
  const { color } = useTheme();
  const offers = useMobileAlerts(true);
  // Undefined means still loading. An empty list goes on and gets the built-in offer.
  if (!offers) return null;
  return (
    <OfferScreenV3
      offer={
        offers.find(({ name }) => INSURANCE_OFFERS.includes(name)) ?? builtInOffer(color('red600'))
      }
      actionHandler={() => void openModal(Route.AppModal_Trellis, { queryParams })}
    />
  );
}
