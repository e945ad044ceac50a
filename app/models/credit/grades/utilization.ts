import { isOpen } from '../accountCategories';
import { AccountClassification } from '../bureauValues';
import type { BureauAccount } from '../CreditReport';
import { readDollars } from '../readDollars';
import { UTILIZATION } from '../thresholds';
import { CreditFactorGrade, firstGrade, getAssessment } from './CreditFactorAssessment';

/**
 * Returns the share of the limit that is in use. If the limit is 0, the result is `Infinity` or
 * `NaN`, so check it before you show it.
 */
export function getUtilization(account: Pick<BureauAccount, 'balance' | 'limit'>): number | null {
  const [balance, limit] = [readDollars(account.balance), readDollars(account.limit)];
  return balance === null || limit === null ? null : balance / limit;
}

export const isOpenCard = (account: BureauAccount): boolean =>
  isOpen(account) && account.classification === AccountClassification.Revolving;

const sum = (cards: readonly BureauAccount[], field: 'balance' | 'limit') =>
  cards.reduce((total, card) => total + (readDollars(card[field]) ?? 0), 0);

export function getNetUtilizationMetrics(accounts: readonly BureauAccount[]) {
  const cards = accounts.filter(isOpenCard);
  const withLimit = cards.filter((card) => (readDollars(card.limit) ?? 0) > 0);
  const [balance, limit] = [sum(withLimit, 'balance'), sum(withLimit, 'limit')];
  // If all debt is on cards without a known limit, the usage is unknown instead of 0.
  const isKnown = limit > 0 && (balance !== 0 || sum(cards, 'balance') <= 0);
  return { balance, limit, utilizationProportion: isKnown ? balance / limit : null };
}

export const getNetCardUtilization = (accounts: readonly BureauAccount[]) =>
  getNetUtilizationMetrics(accounts).utilizationProportion;

interface Usage {
  utilizationProportion: number | null;
  /**
   * Whether `utilizationProportion` covers all cards together. If so, a usage of 0 gets only the
   * grade B, because lenders prefer a little usage.
   */
  isNet?: boolean;
}

export function getUtilizationGrade({ utilizationProportion: used, isNet }: Usage) {
  if (used === null) return CreditFactorGrade.Unknown;
  if (isNet && used === 0) return CreditFactorGrade.B;
  return firstGrade(used < UTILIZATION.A_MAX, used < UTILIZATION.B_MAX, used < UTILIZATION.C_MAX);
}

export const getUtilizationAssessment = (usage: Usage) => getAssessment(getUtilizationGrade(usage));

const BANDS = [0, UTILIZATION.A_MAX, UTILIZATION.B_MAX, UTILIZATION.C_MAX].map(
  (start, index, starts) => ({
    start,
    end: starts[index + 1] ?? 1,
    label: getUtilizationAssessment({ utilizationProportion: start }).label,
  }),
);

/**
 * Returns the sections of the usage bar, one for each grade. `progress` is the percentage of the
 * section that is filled.
 */
export const getUtilizationScale = (used: number) =>
  BANDS.map(({ start, end, label }) => ({
    label,
    progress: Math.round(100 * Math.min(1, Math.max(0, (used - start) / (end - start)))),
  }));
