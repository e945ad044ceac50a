/*
 * Chooses the offer categories that suit a user's score and credit report. The score picks at most
 * one category, open installment loans add one by type, and late payments and poor grades add
 * more. They are collected in a set, so two car loans give one Auto entry, and the result keeps
 * the order in which the categories were added.
 */
import { AccountCategoryLabel, getAccountCategory, isOpen } from './accountCategories';
import { AccountClassification } from './bureauValues';
import type { BureauAccount, BureauReport } from './CreditReport';
import { type CreditFactorAssessment, CreditFactorGrade } from './grades/CreditFactorAssessment';
import { getAssessments } from './grades/getAssessments';
import { getTotalDelinquentCount } from './paymentHistory';
import { SCORE_OFFER_THRESHOLDS } from './thresholds';
import { isUnscorableCode } from './unscorableCodes';

export enum OfferCategory {
  Auto = 'Auto',
  StudentLoan = 'StudentLoan',
  Home = 'Home',
  UtilityCreditReporting = 'UtilityCreditReporting',
  ExcellentCredit = 'ExcellentCredit',
  GoodCredit = 'GoodCredit',
  FairCredit = 'FairCredit',
  BadCredit = 'BadCredit',
  LimitedCredit = 'LimitedCredit',
  LatePayment = 'LatePayment',
  PersonalLoan = 'PersonalLoan',
}

const MANY_LATE_PAYMENTS = 3;

/**
 * The minimums must go from high to low, because the first one that the score reaches wins.
 */
const BANDS = [
  [SCORE_OFFER_THRESHOLDS.EXCELLENT_MIN, OfferCategory.ExcellentCredit],
  [SCORE_OFFER_THRESHOLDS.GOOD_MIN, OfferCategory.GoodCredit],
  [SCORE_OFFER_THRESHOLDS.FAIR_MIN, OfferCategory.FairCredit],
] as const;

/**
 * The terms must be lower case and match any part of the lowercased account name. Order matters: a
 * name with both 'student' and 'home' becomes a student loan.
 */
const LOANS = [
  {
    offer: OfferCategory.Auto,
    label: AccountCategoryLabel.AutoLoan,
    terms: ['auto finance', 'auto loan', 'motor'],
  },
  {
    offer: OfferCategory.StudentLoan,
    label: AccountCategoryLabel.StudentLoan,
    terms: ['education', 'student', 'efs', 'edu', 'sallie mae', 'college'],
  },
  {
    offer: OfferCategory.Home,
    label: AccountCategoryLabel.HomeLoan,
    terms: ['home', 'mortgage', 'mort'],
  },
];

export const getScoreBasedOfferCategory = (score: number): OfferCategory =>
  BANDS.find(([min]) => score >= min)?.[1] ?? OfferCategory.BadCredit;

export function getOfferCategoryForAccount(account: BureauAccount): OfferCategory | null {
  const category = getAccountCategory(account);
  // A known category is final. If it is none of the three loan types, the result is null and the
  // name is not searched.
  if (category) return LOANS.find(({ label }) => label === category.label_singular)?.offer ?? null;
  const name = account.name?.toLowerCase() ?? '';
  const loan = LOANS.find(({ terms }) => terms.some((term) => name.includes(term)));
  // Without a category, 'MOCK MOTOR CREDIT' matches 'motor' and gives Auto. A name without a
  // match, or no name, gives PersonalLoan.
  return loan?.offer ?? OfferCategory.PersonalLoan;
}

/**
 * Unknown or missing assessments do not count as poor, so lack of data adds no offer.
 */
const isPoor = (assessment: CreditFactorAssessment | undefined) =>
  assessment?.grade === CreditFactorGrade.C || assessment?.grade === CreditFactorGrade.D;

export function getCreditBasedOfferCategories({
  score,
  report,
}: {
  score: number | null;
  report: BureauReport | null;
}): OfferCategory[] {
  const categories = new Set<OfferCategory>();
  // A code in place of a score must not reach the bands, which would compare it as a number.
  if (score !== null && !isUnscorableCode(score)) categories.add(getScoreBasedOfferCategory(score));
  if (!report) return [...categories];

  for (const account of report.accounts ?? []) {
    const isLoan = isOpen(account) && account.classification === AccountClassification.Installment;
    const category = isLoan && getOfferCategoryForAccount(account);
    if (category) categories.add(category);
  }
  if (getTotalDelinquentCount(report) >= MANY_LATE_PAYMENTS)
    categories.add(OfferCategory.LatePayment);
  const { mix, age } = getAssessments(report) ?? {};
  // This must come after the loop over the accounts, because a home loan found there rules this
  // offer out.
  if (isPoor(mix) && !categories.has(OfferCategory.Home))
    categories.add(OfferCategory.UtilityCreditReporting);
  if (isPoor(mix) || isPoor(age)) categories.add(OfferCategory.LimitedCredit);
  return [...categories];
}
