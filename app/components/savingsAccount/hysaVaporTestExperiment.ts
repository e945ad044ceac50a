/**
 * Maps an experiment slug to the marketing texts of its cohort, for the card and for the longer
 * list of value propositions. Both text getters first pass the slug through the matcher, which
 * turns unknown input into `off`, and then look up the result in one table. The table has no texts
 * for `off`, so callers get undefined and must handle it.
 */
export const HYSAVaporTestExperiment = {
  off: 'hysa-positioning-vapor_off',
  autopilotSavings: 'hysa-positioning-vapor_autopilot-savings',
  highInterestRate: 'hysa-positioning-vapor_high-interest-rate',
  interestRateOpportunity: 'hysa-positioning-vapor_interest-rate-opportunity',
  smartBuckets: 'hysa-positioning-vapor_smart-buckets',
} as const;

/**
 * The union of the slugs above. It depends on `as const`; without that, the type would widen to
 * `string`.
 */
export type HYSAVaporTestCohort =
  (typeof HYSAVaporTestExperiment)[keyof typeof HYSAVaporTestExperiment];

/**
 * Compares the whole slug exactly. Null, undefined, a short form such as "smart-buckets" and an
 * unknown slug all give `off`. Matching a cohort again returns the same cohort, so the getters
 * below accept raw slugs and matched ones.
 */
export const matchHYSAVaporTestExperimentCohort = (
  slug: string | null | undefined,
): HYSAVaporTestCohort =>
  Object.values(HYSAVaporTestExperiment).find((known) => known === slug) ??
  HYSAVaporTestExperiment.off;

/**
 * The rate of 3.30% is also written out in the texts of `highInterestRate` below, so a new rate
 * has to be changed in both places.
 */
const LINES = {
  line_1: 'Earn up to 3.30% APY. 8x more than the national average.',
  line_2: 'No fees. No minimums. Saving simplified.',
  line_3: 'FDIC-insured up to $250,000. Have peace of mind knowing your money is secure.',
};

/**
 * `LINES` is spread first so that a cohort can replace single lines. For example,
 * `highInterestRate` has its own `line_1` but keeps the shared `line_2` and `line_3`.
 */
const TEXTS = {
  [HYSAVaporTestExperiment.off]: undefined,
  [HYSAVaporTestExperiment.autopilotSavings]: {
    valueProps: {
      ...LINES,
      title: 'Put your savings on autopilot',
      subtitle: 'Save without even thinking about it. We automatically grow your savings for you.',
    },
    card: {
      headline: 'Dizo your savings effortlessly',
      description:
        'Automated savings made simple to put your money to work so you can set it and forget it.',
    },
  },
  [HYSAVaporTestExperiment.highInterestRate]: {
    valueProps: {
      ...LINES,
      title: 'Earn 8x more than the national average with 3.30% APY',
      subtitle: 'Accelerate your savings with one of the top interest rates in America.',
      line_1: '3.30% APY lets you earn more on savings and build wealth smarter.',
    },
    card: {
      headline: 'Multiply your savings with 3.30% APY',
      description:
        'Your savings secured with FDIC insurance. Full protection, zero risk, complete peace of mind on every deposit.',
    },
  },
  [HYSAVaporTestExperiment.interestRateOpportunity]: {
    valueProps: {
      ...LINES,
      title: 'Dizo your savings with our competitive rates',
      subtitle: "Don't let your bank's low rates hold you back from building wealth.",
    },
    card: {
      headline: 'Build your wealth with one of the top interest rates in America',
      description: 'Don’t leave money on the table. Let your savings go to work for you.',
    },
  },
  [HYSAVaporTestExperiment.smartBuckets]: {
    valueProps: {
      ...LINES,
      title: 'Bucket your savings',
      subtitle:
        'Organize your savings into separate Smart Buckets to track progress toward different savings goals effortlessly.',
    },
    card: {
      headline: 'Master your money with Smart Buckets',
      description:
        'Your goals under your control. Organize effortlessly and access your money on your terms.',
    },
  },
};

/**
 * Gives undefined for `off` and for unknown slugs.
 */
export const getValuePropsTextForHYSAVaporTestExperiment = (slug: string) =>
  TEXTS[matchHYSAVaporTestExperimentCohort(slug)]?.valueProps;

export const getCardTextForHYSAVaporTestExperiment = (slug: string) =>
  TEXTS[matchHYSAVaporTestExperimentCohort(slug)]?.card;
