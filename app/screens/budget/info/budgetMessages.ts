/**
 * Builds the sentences that explain how spending, bills or earnings compare with a budget. The
 * functions are pure, and only the one for the current month's spending chooses between two
 * wordings. explainBudgetTile picks the function and hands it amounts and dates that are already
 * formatted, so wording can change here without touching the rules for when it applies. Messages
 * about a past month name that month, while those about the current one take no period.
 */
interface Period {
  formattedTimePeriod: string;
}

/**
 * Completes a sentence that the caller has begun with "Put" or "put", so it starts in lower case
 * and brings its own exclamation mark. Only messages about money left over use it: spending or
 * bills under budget, and earnings over budget.
 */
const SAVE_IT =
  'that extra cash in a savings account to use toward your financial goals, big purchase, or an emergency!';

/**
 * The amounts appear only while isAtBudget is false. Once the budget is reached, the text mentions
 * the days alone, so a zero or negative remainder is not shown there.
 */
export function getCurrentMonthLeftToSpendMessage(month: {
  isAtBudget: boolean;
  daysRemaining: number;
  formattedAmountRemaining: string;
  formattedAmountPerDay: string;
}): string {
  // Only exactly 1 takes the singular: 1 gives "1 day", while 0 gives "0 days" and 12 gives "12
  // days".
  const days = `${month.daysRemaining} ${month.daysRemaining === 1 ? 'day' : 'days'}`;
  return month.isAtBudget
    ? `You have reached your spending budget with ${days} left in the month, so try to stick to essentials to keep from going too far over budget.`
    : `There is ${month.formattedAmountRemaining} left in your spending budget and ${days} left in the month, so you can spend an average of ${month.formattedAmountPerDay} a day and stay within your budget.`;
}

export const getUnderSpendingBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Nice job! Your spending was under budget in ${formattedTimePeriod}.\n\nPro Tip: Put ${SAVE_IT}`;

export const getRightOnSpendingBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Nice job! Your spending was just within your budget for ${formattedTimePeriod}. Some fluctuations here or there are normal and totally OK, so nothing to worry about here!`;

export const getSlightlyOverSpendingBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `You were a smidge over your budget in ${formattedTimePeriod}. That can happen now and then, but if it's a trend, you may want to adjust your budget.`;

export const getOverSpendingBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Whoops! Your spend in ${formattedTimePeriod} was higher than what you budgeted for. If a one-off transaction threw off your budget, you can exclude that transaction by selecting "Ignore from Budgets" in the transaction's settings. Otherwise, you may want to adjust your budget.`;

/**
 * Takes no period because the text speaks of the rest of the current month.
 */
export const getOverCurrentBillsBudgetMessage = (): string =>
  "Your Bills & Utilities expenses are more than budgeted. If possible, try to spend a little less for the rest of the month to offset this and keep from spending more than you'll earn";

export const getUnderBillsBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Good news! Your Bills & Utilities expenses were less than you budgeted for in ${formattedTimePeriod}.\n\nPro tip: put ${SAVE_IT}`;

export const getOverBillsBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Your Bills & Utilities expenses were more than you budgeted for in ${formattedTimePeriod}. You may want to keep an eye on this moving foward; if it becomes a trend, we recommend adjusting your budget to more closely align with your actual Bills & Utilities expenses.`;

export const getOverCurrentEarningsBudgetMessage = (): string =>
  `Good news! Your total Earnings are more than expected this month.\n\nPro tip: Put ${SAVE_IT}`;

/**
 * Earnings turn the meaning around: being under budget is the bad news here, so this message
 * carries no savings tip.
 */
export const getUnderEarningsBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Your total Earnings were less than you budgeted for in ${formattedTimePeriod}. You may want to keep an eye on this moving forward; if it becomes a trend, we recommend adjusting your budget to more closely align with your actual Earnings.`;

export const getOverEarningsBudgetMessage = ({ formattedTimePeriod }: Period): string =>
  `Good news! Your total Earnings were more than expected in ${formattedTimePeriod}.\n\nPro tip: put ${SAVE_IT}`;

/**
 * Needs no input, so it can be shown even when the tile's values fit no case. explainBudgetTile
 * logs an error in the same branch that uses this text.
 */
export const getDefaultMessage = (): string =>
  'Sorry! We hit an error loading this information. We put this fallback in place in the one in a million chance we had a hole in our code. Looks like you found it! We were alerted to this error and will work on a fix!';
