import type { ServiceContext } from '../../context.ts';
import type { SubscriptionOffer } from '../../schema.generated.ts';
import { offerUrl } from './pages.ts';
import { serviceOf, type SubscriptionRow } from './subscriptions.ts';

interface Offer {
  id: string;
  name: string;
  type: string;
  /** The slugs of the services whose customers see the offer. */
  services: string[];
  title: string;
  message: string;
  actionText: string;
}

// The companies that make these offers are fictional.
const OFFERS: Offer[] = [
  {
    id: 'offer_brightline-fiber',
    name: 'Brightline Fiber',
    type: 'internet',
    services: ['xfinity', 'att'],
    title: 'Fiber may cost less',
    message: 'See whether Brightline Fiber reaches your street, and what it would cost you.',
    actionText: 'Check my address',
  },
  {
    id: 'offer_meadow-wireless',
    name: 'Meadow Home Internet',
    type: 'internet',
    services: ['xfinity'],
    title: 'Internet without a contract',
    message: 'Meadow Home Internet has one monthly price and no equipment fee.',
    actionText: 'See plans',
  },
  {
    id: 'offer_fairway-auto',
    name: 'Fairway Auto Insurance',
    type: 'insurance',
    services: ['geico'],
    title: 'Compare your car insurance',
    message: 'Get a quote from Fairway for the coverage you have today.',
    actionText: 'Get a quote',
  },
];

export const findOffer = (id: string): Offer | undefined => OFFERS.find((offer) => offer.id === id);

/**
 * Returns all offers for a bill, even dismissed ones. The app hides an offer only in the place
 * where the user dismissed it.
 */
export function offersFor(context: ServiceContext, row: SubscriptionRow): SubscriptionOffer[] {
  const slug = serviceOf(context, row)?.slug ?? '';
  return OFFERS.filter(({ services }) => services.includes(slug)).map(
    ({ id, name, type, title, message, actionText }) => ({
      _id: id,
      name,
      offer_type: type,
      placements: {
        inline: { message, actionUrl: offerUrl(context, id), mobile: { title, actionText } },
        mobileAlert: null,
      },
    }),
  );
}
