/*
 * Holds the list of credit offers and converts it into the objects of the response. Nothing is
 * filtered by the user's score: all offers are returned in list order, with their requirements and
 * both wordings attached. The request context only supplies the host for links to sample pages.
 */
import type { ServiceContext } from '../../context.ts';

/**
 * Serves as the inclusive lower limit of one offer and the exclusive upper limit of another, so
 * 670 meets the first and 669 the second, with no gap or overlap.
 */
const GOOD_SCORE = 670;

/** One text for everyone, or separate texts for good and low scores. */
type Text = string | [good: string, low: string];

interface Offer {
  name: string;
  /**
   * Names the pictures and forms the path of the sample page. Changing it means renaming the files
   * in `pictures` too.
   */
  slug: string;
  title: Text;
  description: Text;
  cta: string;
  score?: { gte?: number; lt?: number };
  categories?: { and?: string[]; or?: string[] };
  /** The modal that the offer opens. Without one, the offer links to its own sample page. */
  modal?: { name: string; args: object };
}

export const OFFERS: Offer[] = [
  {
    name: 'Insurify',
    slug: 'car-insurance',
    title: 'Compare car insurance',
    cta: 'Compare quotes',
    description: [
      'Good credit often means lower premiums. See what you could pay.',
      'Insurers weigh credit differently, so it pays to compare.',
    ],
    modal: { name: 'AppModal_Insurify', args: {} },
  },
  {
    name: 'BillNegotiation',
    slug: 'bill-negotiation',
    title: 'Lower your bills',
    cta: 'Lower my bills',
    description: 'We negotiate for you, which leaves more to pay down your cards.',
    modal: { name: 'AppModal_BillNegotiation', args: { conversionScreen: 'CreditScoreTab' } },
  },
  {
    name: 'IDTheft',
    slug: 'identity-protection',
    title: 'Protect your identity',
    cta: 'Learn more',
    description: 'Get an alert right away when someone applies for credit in your name.',
  },
  {
    name: 'RewardsCard',
    slug: 'rewards-card',
    title: 'Earn more on purchases',
    cta: 'See cards',
    score: { gte: GOOD_SCORE },
    description: 'Your score is in the range that rewards cards usually require.',
  },
  {
    name: 'CreditBuilder',
    slug: 'credit-builder',
    title: 'Build your credit',
    cta: 'Start building',
    score: { lt: GOOD_SCORE },
    description: 'Small payments, made on time, help you build a good history.',
  },
  {
    name: 'AutoRefinance',
    slug: 'auto-refinance',
    title: ['Refinance your car', 'Review your car loan'],
    cta: 'Check my rate',
    categories: { and: ['Auto'] },
    description: [
      'A lower rate could shrink your monthly payment.',
      'Find out which score would earn you a lower rate.',
    ],
  },
  {
    name: 'StudentRefinance',
    slug: 'student-refinance',
    title: 'Refinance student loans',
    cta: 'See rates',
    categories: { and: ['StudentLoan'], or: ['GoodCredit', 'ExcellentCredit'] },
    description: 'Compare lenders without affecting your score.',
  },
];

/**
 * A pair becomes both wordings plus the score that divides them. The title of `AutoRefinance`
 * gives `Refinance your car` as the value, 670 as the threshold and `Review your car loan` for low
 * scores. A single text leaves the other two fields null.
 */
const byScore = (text: Text) =>
  typeof text === 'string'
    ? { value: text, creditThreshold: null, lowScoreValue: null }
    : { value: text[0], creditThreshold: GOOD_SCORE, lowScoreValue: text[1] };

/**
 * The null defaults must come before the spread, so that the offer's own limits replace them: `{
 * gte: 670 }` becomes `{ gte: 670, lt: null }`. The tracking wording depends on the description
 * alone, so an offer with two titles but one description would get null there.
 */
export const creditOffers = ({ headers }: ServiceContext) =>
  OFFERS.map(({ name, slug, title, description, cta, score, categories, modal }) => ({
    __typename: 'CreditScorePlacementOffer' as const,
    name,
    slug,
    circleColor: '#F1EFE4',
    image: `credit-offers/${slug}.png`,
    title: byScore(title),
    description: byScore(description),
    cta: byScore(cta),
    trackingArgs:
      typeof description === 'string'
        ? null
        : {
            value: { wording: 'good score' },
            creditThreshold: GOOD_SCORE,
            lowScoreValue: { wording: 'low score' },
          },
    creditScoreRequirement: score ? { gte: null, lt: null, ...score } : null,
    creditBasedOfferCategoryRequirement: categories ? { and: null, or: null, ...categories } : null,
    action: modal
      ? { __typename: 'CreditOfferActionModal' as const, ...modal }
      : {
          __typename: 'CreditOfferActionLink' as const,
          url: `http://${headers.host ?? 'localhost:4000'}/www/credit-offers/${slug}`,
        },
  }));
