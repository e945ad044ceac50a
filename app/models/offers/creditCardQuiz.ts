/*
 * Turns the answers of the credit card quiz into a list of results with texts and affiliate links.
 * The credit range first decides whether the chosen benefits are used or replaced by credit
 * building. Each remaining benefit then selects its texts from the catalogue and its link id from
 * a table. The result id is built from the catalogue name, not from the benefit key, so renaming
 * an entry changes its id.
 */
import { URLS } from '~/config/URLS';

export type CardBenefit = 'travel' | 'debt_consolidation' | 'credit_builder' | 'cashback';
export type CreditRange = 'excellent' | 'fair_good' | 'low' | 'not_sure';
export type PrimaryUse = 'everyday_spending' | 'dining' | 'travel' | 'large_purchase';

/** A field is missing until the user has completed its step of the quiz. */
export interface CreditCardQuizAnswers {
  desiredBenefits?: CardBenefit[];
  /** In whole dollars. */
  monthlyExpenditure?: number;
  primaryUse?: PrimaryUse;
  creditRange?: CreditRange;
  firstName?: string;
}

export interface CardResult {
  selectedBenefitType: CardBenefit;
  name: string;
  title: string;
  description: string;
  link: string | undefined;
}

const CATALOGUE: Record<CardBenefit, Pick<CardResult, 'name' | 'title' | 'description'>> = {
  travel: {
    name: 'travel',
    title: 'Best travel rewards cards for you',
    description:
      'Accumulate points or miles for every dollar spent, which can be redeemed for flights, hotel stays, rental cars, or travel experiences.',
  },
  debt_consolidation: {
    name: 'balance transfer',
    title: 'Best balance transfer cards',
    description:
      'These cards offer a low or 0% APR intro period, giving you some breathing room to pay down credit card debt. ',
  },
  credit_builder: {
    name: 'credit builder',
    title: 'Credit builder cards for you',
    description:
      'Designed for individuals with limited or no credit history, these cards can help establish and improve credit scores through responsible use.',
  },
  cashback: {
    name: 'cash back',
    title: 'Best cash back cards for you',
    description:
      'Earn money back on everyday purchases, with some cards offering higher percentages in specific spending categories like groceries, gas, or dining.',
  },
};

/**
 * The id is the same for each benefit, so the link of a low or unknown credit range does not
 * depend on the benefit passed to `calculateResultLink`.
 */
const BUILDER_LINKS = {
  cashback: 7064,
  travel: 7064,
  debt_consolidation: 7064,
  credit_builder: 7064,
};

/**
 * The partial types make the compiler treat each lookup as possibly undefined, since the keys are
 * plain strings.
 */
const LINK_IDS: Partial<Record<string, Partial<Record<string, number>>>> = {
  excellent: { cashback: 7068, travel: 7070, debt_consolidation: 7069, credit_builder: 7064 },
  fair_good: { cashback: 7065, travel: 7067, debt_consolidation: 7066, credit_builder: 7064 },
  low: BUILDER_LINKS,
  not_sure: BUILDER_LINKS,
};

/**
 * An unknown range or benefit gives undefined instead of a link without an id. For example,
 * `fair_good` and `travel` give a link that ends in `/t?lid=7067`.
 */
export function calculateResultLink(creditRange: string, benefit: string): string | undefined {
  const id = LINK_IDS[creditRange]?.[benefit];
  return id === undefined ? undefined : `${URLS.CARD_AFFILIATE_HOST}/t?lid=${id}`;
}

/**
 * Returns one result for each benefit that the user chose. If the credit score is `low` or
 * `not_sure`, the only result is cards that build credit.
 */
export function getCardResults({
  desiredBenefits = [],
  creditRange,
}: CreditCardQuizAnswers): CardResult[] {
  // This comes before the credit check, so even a `low` range gives no result until a benefit is
  // chosen.
  if (!creditRange || desiredBenefits.length === 0) return [];
  const mustBuildCredit = creditRange === 'low' || creditRange === 'not_sure';
  const benefits: CardBenefit[] = mustBuildCredit ? ['credit_builder'] : desiredBenefits;
  return benefits.map((benefit) => ({
    selectedBenefitType: benefit,
    ...CATALOGUE[benefit],
    link: calculateResultLink(creditRange, benefit),
  }));
}

/**
 * `replace` with a string changes only the first space, which is enough because no catalogue name
 * has more than one. `balance transfer` with `excellent` becomes `balance_transfer_excellent`.
 */
export const getResultId = ({ name }: CardResult, creditRange: CreditRange): string =>
  `${name.replace(' ', '_')}_${creditRange}`;
