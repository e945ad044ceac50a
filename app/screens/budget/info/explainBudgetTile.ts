/*
 * Turns the standing of a budget tile into a title, a message and a good or bad verdict. The rules
 * are rows of a table, each pairing a tile, a month and a condition with the texts to use.
 * explainBudgetTile takes the first row that fits, formats the values once and passes them to that
 * row's message function. When no row fits, it logs an error and returns an apology instead of
 * throwing.
 */
import { BudgetTileLabel } from '~/models/budget/budgetConstants';
import { getAmountPerDay, PastMonthChipLabel as Chip } from '~/models/budget/budgetTile';
import { getDaysRemaining } from '~/models/spending/getDaysRemaining';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { logger } from '~/utilities/logger/logger';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import * as say from './budgetMessages';

export const BudgetExperienceInfoModalTitle = {
  BILLS_OVER_BUDGET: 'Over Bills & Utilities Budget',
  BILLS_UNDER_BUDGET: 'Under Bills & Utilities Budget',
  EARNINGS_OVER_BUDGET: 'Extra Earnings!',
  EARNINGS_UNDER_BUDGET: 'Earnings were less than expected',
  ERROR: "Welp, something's not right",
  LEFT_TO_SPEND: 'Left to Spend',
  OVER_BUDGET: 'Over Budget',
  RIGHT_ON_BUDGET: 'Right on Budget',
  SLIGHTLY_OVER_PLAN: 'Slightly Over Plan',
  UNDER_BUDGET: 'Under Budget',
} as const;

export interface TileStanding {
  label: BudgetTileLabel;
  isPastMonth: boolean;
  /**
   * On a scale where 100 means the whole budget, so 99 stands for 99 percent and 0.99 for less
   * than one.
   */
  spentPercent: number;
  selectedTimePeriod: TimePeriod;
  /** `chipText` and `amountRemaining` are only set for the "Spending" tile. */
  chipText?: string | undefined;
  /**
   * Counts as 0 when left out, which lets the formatting below run for the other tiles too.
   */
  amountRemaining?: number | undefined;
}

/**
 * Holds the values that any message may need. A function that reads only some of them, or takes no
 * argument, still fits the message slot of a row.
 */
type Words = Parameters<typeof say.getCurrentMonthLeftToSpendMessage>[0] & {
  formattedTimePeriod: string;
};

type Case = [
  label: BudgetTileLabel,
  month: 'current' | 'past',
  holds: (standing: TileStanding) => boolean,
  title: keyof typeof BudgetExperienceInfoModalTitle,
  message: (words: Words) => string,
  news: 'good' | 'bad',
];

/**
 * The three conditions below split at 99 and 101. For example, 98.5 is under, 99 is reached but
 * not over, 101 is still not over, and 102 is both reached and over.
 */
const { SPENDING, BILLS, EARNINGS } = BudgetTileLabel;
const under = ({ spentPercent }: TileStanding) => spentPercent < 99;
const reached = ({ spentPercent }: TileStanding) => spentPercent >= 99;
const over = ({ spentPercent }: TileStanding) => spentPercent > 101;
/**
 * Past spending is judged by the chip's own text rather than by spentPercent, so the explanation
 * agrees with what the chip says. Without a chipText, these rows do not match.
 */
const reads = (text: string) => (standing: TileStanding) => standing.chipText === text;

// prettier-ignore
const CASES: Case[] = [
  [SPENDING, 'current', under, 'LEFT_TO_SPEND', say.getCurrentMonthLeftToSpendMessage, 'good'],
  [SPENDING, 'current', reached, 'LEFT_TO_SPEND', say.getCurrentMonthLeftToSpendMessage, 'bad'],
  [SPENDING, 'past', reads(Chip.UNDER_BUDGET), 'UNDER_BUDGET', say.getUnderSpendingBudgetMessage, 'good'],
  [SPENDING, 'past', reads(Chip.RIGHT_ON_BUDGET), 'RIGHT_ON_BUDGET', say.getRightOnSpendingBudgetMessage, 'good'],
  [SPENDING, 'past', reads(Chip.SLIGHTLY_OVER_PLAN), 'SLIGHTLY_OVER_PLAN', say.getSlightlyOverSpendingBudgetMessage, 'bad'],
  [SPENDING, 'past', reads(Chip.OVER_BUDGET), 'OVER_BUDGET', say.getOverSpendingBudgetMessage, 'bad'],
  [BILLS, 'current', over, 'BILLS_OVER_BUDGET', say.getOverCurrentBillsBudgetMessage, 'bad'],
  [BILLS, 'past', under, 'BILLS_UNDER_BUDGET', say.getUnderBillsBudgetMessage, 'good'],
  [BILLS, 'past', over, 'BILLS_OVER_BUDGET', say.getOverBillsBudgetMessage, 'bad'],
  [EARNINGS, 'current', over, 'EARNINGS_OVER_BUDGET', say.getOverCurrentEarningsBudgetMessage, 'good'],
  [EARNINGS, 'past', under, 'EARNINGS_UNDER_BUDGET', say.getUnderEarningsBudgetMessage, 'bad'],
  [EARNINGS, 'past', over, 'EARNINGS_OVER_BUDGET', say.getOverEarningsBudgetMessage, 'good'],
];

/** Returns the title and the message that explain the chip or badge of a budget tile. */
export function explainBudgetTile(standing: TileStanding) {
  const { label, isPastMonth, amountRemaining = 0, selectedTimePeriod } = standing;
  // A row's month matches when both sides of the comparison agree: a 'current' row gives false,
  // which equals isPastMonth for the current month.
  const found = CASES.find(
    ([tile, month, holds]) =>
      tile === label && (month === 'past') === isPastMonth && holds(standing),
  );
  if (!found) {
    // Only the tile and the month are logged, not the user's amounts.
    logger.error('Budget info modal did not match any cases.', { label, isPastMonth });
    const modalTitle = BudgetExperienceInfoModalTitle.ERROR;
    return { modalTitle, modalMessage: say.getDefaultMessage(), isBadNews: false };
  }

  // The first three entries only served the search. With current spending at 99 percent, the row
  // found is the 'bad' one, and reached also sets isAtBudget, so the wording and the buttons
  // agree.
  const [, , , title, message, news] = found;
  const daysRemaining = getDaysRemaining();
  return {
    modalTitle: BudgetExperienceInfoModalTitle[title],
    modalMessage: message({
      isAtBudget: reached(standing),
      daysRemaining,
      formattedAmountRemaining: formatWholeAmount(amountRemaining),
      formattedAmountPerDay: formatWholeAmount(getAmountPerDay(amountRemaining, daysRemaining)),
      formattedTimePeriod: formatEnglish(selectedTimePeriod.interval.start, 'MMMM yyyy'),
    }),
    isBadNews: news === 'bad',
  };
}
