/*
 * Holds the app's offers and turns them into the card format that the app reads. `offerCards` maps
 * each entry of `OFFERS` to one card and builds its addresses from the given origin. The name of
 * an entry becomes part of the card's ids, and its position becomes the card's `created` number.
 */
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import { appLink } from '../../support/appLink.ts';
import { OFFER_ICONS_PATH, type OFFER_ICONS } from './offerIcons.ts';

/**
 * The content of one offer, before `offerCards` adds the ids, the full addresses and the fields
 * that are equal for all cards.
 */
interface Offer {
  /**
   * Sent with the prefix `Offer_`, so `Cash_Back` becomes `Offer_Cash_Back`. Several offers can
   * share a placement.
   */
  placement: string;
  title: string;
  text: string;
  /**
   * The label of the button. The card carries it in its `domain` field, and it may be empty, as
   * for `coaching`.
   */
  button: string;
  /** A link into the app, or the path of a partner’s page. */
  path: string;
  /**
   * A key of `OFFER_ICONS`, not a file name with an extension. The type check rejects a name that
   * the icon route would answer with 404.
   */
  icon: keyof typeof OFFER_ICONS;
  /**
   * Without a callout, the card has no `offer_callout` field at all, instead of an empty one.
   */
  callout?: string;
}

/**
 * The order matters, because `created` counts from 1 in this order: `loan` gets 1, `mortgage` 2
 * and `builder` 9. Renaming a key changes the ids of its card, for example `offer_loan` and
 * `message_offer_loan`. A path that starts with `PARTNERS_PATH` opens on this service, and every
 * other path becomes an app link.
 */
const OFFERS: Record<string, Offer> = {
  loan: {
    placement: 'Velmor',
    title: 'A personal loan',
    text: 'See what you could borrow, from $2,000 to $45,000.',
    button: 'Check my rate',
    path: '/link/velmorloans',
    icon: 'lower-bills',
  },
  mortgage: {
    placement: 'Velmor',
    title: 'Is it time to refinance?',
    text: 'Compare your mortgage rate with today’s market.',
    button: 'Compare my rate',
    path: '/link/mortgage-refinance',
    icon: 'car-refinance',
    callout: 'Takes a minute',
  },
  policy: {
    placement: 'Insurance',
    title: 'Same coverage, better rate',
    text: 'Link your car insurance and see who charges less.',
    button: 'Link my policy',
    path: '/link/insurance?utm_medium=offers',
    icon: 'car-insurance',
    callout: 'Free',
  },
  quotes: {
    placement: 'Insurance',
    title: 'Shop for car insurance',
    text: 'Answer a few questions and get quotes side by side.',
    button: 'Get quotes',
    path: '/link/insurify?utm_campaign=offers',
    icon: 'car-insurance',
  },
  cards: {
    placement: 'Cash_Back',
    title: 'Find your kind of credit card',
    text: 'A short quiz matches how you spend with a type of card.',
    button: 'Take the quiz',
    path: '/link/creditcardquiz',
    icon: 'cashback-card',
  },
  checking: {
    placement: 'Banking',
    title: 'Checking without monthly fees',
    text: 'A sample account with no minimum balance.',
    button: 'See the account',
    path: `${PARTNERS_PATH}/checking`,
    icon: 'interest-card',
    callout: 'Sample',
  },
  energy: {
    placement: 'Bills',
    title: 'Lower your electric rate',
    text: 'Keep your power company and pay less for supply.',
    button: 'Check eligibility',
    path: '/link/arbor',
    icon: 'clean-energy',
    callout: 'Free',
  },
  coaching: {
    placement: 'Wellbeing',
    title: 'Talk money with a coach',
    text: 'A sample offer of a first session about your goals.',
    button: '',
    path: `${PARTNERS_PATH}/coaching`,
    icon: 'student-loans',
    callout: 'Sample',
  },
  builder: {
    placement: 'Credit_Building',
    title: 'Build credit with your bills',
    text: 'A sample plan that reports the payments you already make.',
    button: 'See the plan',
    path: `${PARTNERS_PATH}/credit-builder`,
    icon: 'interest-card',
    callout: 'Sample',
  },
};

/**
 * All offers have the same priority, because the app shows only the cards with the highest
 * priority.
 */
export const offerCards = (origin: string) =>
  Object.entries(OFFERS).map(([name, offer], index) => ({
    id: `offer_${name}`,
    type: 'Classic',
    isControl: false,
    created: index + 1,
    title: offer.title,
    cardDescription: offer.text,
    domain: offer.button,
    url: offer.path.startsWith(PARTNERS_PATH) ? origin + offer.path : appLink(offer.path),
    image: `${origin}${OFFER_ICONS_PATH}/${offer.icon}.png`,
    extras: {
      placement: `Offer_${offer.placement}`,
      priority_level: '1',
      inAppMessageId: `message_offer_${name}`,
      ...(offer.callout && { offer_callout: offer.callout }),
    },
  }));
