import type { ServiceContext } from '../../context.ts';
import { activeSubscriptions, nameOf, serviceOf } from '../recurring/subscriptions.ts';

interface Offer {
  /** The app chooses the offer’s picture by this name. */
  name: string;
  page: string;
  /** Providers whose customers see this offer. */
  providers: string[];
  title: string;
  describe: (bill: string) => string;
  cta: string;
}

export const OFFERS: Offer[] = [
  {
    name: 'Arbor',
    page: 'energy',
    providers: ['badger-power'],
    title: 'Lower your electric rate',
    describe: (bill) => `See whether another supplier charges less than ${bill}.`,
    cta: 'Check my rate',
  },
  {
    name: 'Insurify',
    page: 'car-insurance',
    providers: ['geico', 'state-farm'],
    title: 'Compare car insurance',
    describe: (bill) => `Compare quotes with what you pay ${bill} now.`,
    cta: 'Compare quotes',
  },
  {
    name: 'Credible',
    page: 'student-loans',
    providers: ['edwell'],
    title: 'Refinance student loans',
    describe: (bill) => `A lower rate could shrink your payments to ${bill}.`,
    cta: 'See rates',
  },
];

/** Returns the offers that match one of the household’s bills. */
export function offersOf(context: ServiceContext) {
  // Leaves out credit card payments. Otherwise, paying a credit card from a student lender would
  // lead to an offer to refinance student loans.
  const bills = activeSubscriptions(context).filter(
    (row) => !row.is_income && row.service_type !== 'credit_card_payment',
  );
  return OFFERS.flatMap(({ name, page, providers, title, describe, cta }) => {
    const subscription = bills.find((row) =>
      providers.includes(serviceOf(context, row)?.slug ?? ''),
    );
    if (!subscription) return [];
    return {
      __typename: 'DashboardCardPlacementOffer' as const,
      name,
      title,
      description: describe(nameOf(context, subscription)),
      cta,
      link: `http://${context.headers.host ?? 'localhost:4000'}/www/offers/${page}`,
      subscription,
    };
  });
}
