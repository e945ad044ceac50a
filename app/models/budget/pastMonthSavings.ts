/**
 * Picks the title and body text for a past month's savings. Both text functions go through
 * `getCase`, which returns a key shared by the two text tables, so title and body agree for the
 * same figures. A new case needs an entry in both tables.
 */
export const PAST_MONTH_SAVINGS_TITLE_TEXT = {
  largeSuccess: 'Wow, look at all that $$$.',
  moderateSuccess: 'You did it!',
  mildSuccess: 'Every dollar counts.',
  brokeEven: 'You broke even this month.',
  ranHot: 'You ran a little hot.',
  overSpent: 'You spent more than you made.',
} as const;

export const PAST_MONTH_SAVINGS_BODY_TEXT = {
  largeSuccess: 'Your hard work paid off! Enjoy the satisfaction of watching those savings grow!',
  moderateSuccess:
    'Hooray! You successfully reached your savings target. This is not an easy feat; give yourself a nice pat on the back.',
  mildSuccess: "Small gains lead to big results! Stay focused; you're on the right track.",
  brokeEven:
    'Ah yes, financial equilibrium. Breaking even is always a solid achievement. Keep refining your financial game plan!',
  ranHot:
    'You spent a bit more than your goal, but have no fear, next month is here to get back on track!',
  overSpent:
    "Don't be discouraged; this happens to all of us. Continue to make small improvements one day at a time.",
} as const;

export interface ActualSavings {
  amountEarned: number;
  amountSpent: number;
  savingsTarget: number;
}

/**
 * Returns the savings in percent of the target. If the target is 0, returns 100, or -6 after a
 * deficit, because results below -5 count as overspent.
 */
export function getActualSavingsPercentOfTarget(month: ActualSavings): number {
  const saved = month.amountEarned - month.amountSpent;
  if (month.savingsTarget === 0) return saved < 0 ? -6 : 100;
  return (saved * 100) / month.savingsTarget;
}

/**
 * Ordered from highest to lowest, because `find` takes the first bound that the percentage
 * reaches. Savings of 300 with a target of 400 give 75 percent, which misses 106 and 95 and ends
 * at `mildSuccess`.
 */
const CASES = [
  [106, 'largeSuccess'],
  [95, 'moderateSuccess'],
  [5, 'mildSuccess'],
  [-5, 'brokeEven'],
] as const;

function getCase(month: ActualSavings) {
  // A negative target allows a deficit, and dividing by it would flip the sign. The amounts are
  // compared directly instead: with a target of -200, savings of -150 meet it, although the
  // percentage would be 75.
  if (month.savingsTarget < 0) {
    const isMet = month.amountEarned - month.amountSpent >= month.savingsTarget;
    return isMet ? 'moderateSuccess' : 'ranHot';
  }
  const percent = getActualSavingsPercentOfTarget(month);
  return CASES.find(([atLeast]) => percent >= atLeast)?.[1] ?? 'overSpent';
}

export const getPastMonthSavingsTileTitleText = (month: ActualSavings): string =>
  PAST_MONTH_SAVINGS_TITLE_TEXT[getCase(month)];

export const getPastMonthSavingsTileBodyText = (month: ActualSavings): string =>
  PAST_MONTH_SAVINGS_BODY_TEXT[getCase(month)];
