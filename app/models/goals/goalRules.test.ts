/*
 * Tests the goal rules at their edges: transfer limits, minimum source balances, savings texts,
 * growth over 30 days, milestones and the closing texts. The table tests put values on both sides
 * of a limit, and the milestone tests share small builders for partial goals.
 */
import { DateTime } from 'luxon';
import { describeClosure } from './describeClosure';
import { formatSavingsRange } from './formatSavingsRange';
import { get30DaySavingsCents } from './get30DaySavingsCents';
import { getErrorMessageForGoalTransfer } from './getErrorMessageForGoalTransfer';
import type { FinancialGoal } from './goalKinds';
import { getMilestonesForMilestoneCards, getUpcomingMilestoneData } from './milestones';
import { getMinimumSourceBalanceCents } from './minimumSourceBalance';

// Columns are type, amount, balance, minimum and expected text. The pairs 10000 and 10001 show
// that a balance equal to the minimum is refused and one cent more passes.
test.each([
  ['deposit', 500, 100_000, null, null],
  ['deposit', 25_000, 25_000, null, null],
  ['deposit', 499, 100_000, null, 'at least $5'],
  ['deposit', 25_001, 100_000, null, 'more than $250'],
  ['deposit', 30_000, 20_000, null, 'available balance'],
  ['deposit', 500, 10_000, 10_000, 'below $100.00'],
  ['deposit', 500, 10_001, 10_000, null],
  ['withdraw', 499, 501, null, 'at least $5'],
  ['withdraw', 300, 300, null, null],
  ['withdraw', 500_000, 700_000, null, null],
  ['withdraw', 500_001, 700_000, null, '$5,000 at once'],
] as const)(
  'the transfer “%s” of %d cents is refused only if it breaks a limit (balance: %d, minimum: %p)',
  (type, amountCents, fromBalance, minimumSourceBalance, problem) => {
    // A null problem passes through the && and so demands exactly null, while a text only has to
    // be contained in the message.
    expect(
      getErrorMessageForGoalTransfer({ type, amountCents, fromBalance, minimumSourceBalance }),
    ).toEqual(problem && expect.stringContaining(problem));
  },
);

test.each([null, 9999, 10_000, 57_800, 5_000_000])(
  'a savings plan leaves more in its source account than it saves in a month (monthly: %p cents)',
  (monthly) => {
    // Being above 9999 means at least 10000 for whole cents, which also sets the bound when the
    // monthly amount is null.
    expect(getMinimumSourceBalanceCents(monthly)).toBeGreaterThan(Math.max(monthly ?? 0, 9999));
  },
);

test.each([
  [0, 9000, 'Up to $50'],
  [9400, 18_900, '$94-189'],
  [20_000, 20_000, '~$200'],
])(
  'monthly savings from %d to %d cents are shown as %p',
  (minSavingsCents, maxSavingsCents, text) => {
    expect(formatSavingsRange({ minSavingsCents, maxSavingsCents })).toBe(text);
  },
);

test('the savings of the last 30 days are the balance’s growth, or the whole balance of a newer account', () => {
  const ago = (days: number, balanceCents: number) => ({
    date: DateTime.now().minus({ days }).toISODate(),
    balanceCents,
  });
  // The entry from 30 days ago lies on the cut-off and counts, giving 900 - 400 = 500. The entries
  // run from newest to oldest, so without sorting the function would subtract 100.
  expect(get30DaySavingsCents(900, [ago(29, 700), ago(30, 400), ago(45, 100)])).toBe(500);
  // No entry is old enough, so nothing is subtracted.
  expect(get30DaySavingsCents(900, [ago(3, 700)])).toBe(900);
});

describe('milestones', () => {
  const reached = { achievedDate: '2026-01-05', progressPercent: 100 };
  const at = (progressPercent: number) => ({ achievedDate: null, progressPercent });
  // These four make up the whole milestone order of an open-ended goal.
  const deposits = {
    goalCreated: reached,
    madeFirstContribution: reached,
    madeSecondContribution: reached,
    madeTenthContribution: reached,
  };
  // Supplies only the fields that the milestone functions read, hence the cast through unknown.
  // Each goal has saved 30000 of 100000.
  const goal = (__typename: string, milestones: object) =>
    ({
      currentCentsSaved: 30_000,
      totalCentsToSave: 100_000,
      isComplete: false,
      config: { __typename, milestones: { __typename: 'SavingsGoalMilestones', ...milestones } },
    }) as unknown as FinancialGoal;

  test('the next milestone is the first one not reached yet, with the progress toward its amount', () => {
    const next = getUpcomingMilestoneData(
      goal('CustomSavingsGoalConfig', {
        ...deposits,
        saved25Percent: reached,
        saved50Percent: at(60),
      }),
    );
    // Half of the target is 50000, so 30000 is 60 percent of the way and 20000 is missing.
    expect(next).toMatchObject({
      nextMilestoneKey: 'saved50Percent',
      progressToNextMilestone: 60,
      amountToNextMilestone: 20_000,
    });
    const last = { saved25Percent: reached, saved50Percent: reached, saved75Percent: reached };
    // The final milestone carries no amount, because its threshold would be the target itself.
    expect(
      getUpcomingMilestoneData(goal('CustomSavingsGoalConfig', { ...deposits, ...last })),
    ).toMatchObject({ nextMilestoneKey: 'completedGoal', amountToNextMilestone: null });
  });

  test('a completed goal and an open-ended goal with ten deposits have no next milestone', () => {
    expect(getUpcomingMilestoneData(goal('AutomatedOpenSavingsGoalConfig', deposits))).toBeNull();
    // Milestones from 25 percent on are unreached here, so only isComplete can cause the null.
    const reachedGoal = { ...goal('CustomSavingsGoalConfig', deposits), isComplete: true };
    expect(getUpcomingMilestoneData(reachedGoal)).toBeNull();
  });

  test('the milestone cards show the unreached milestones of a goal, beginning with the nearest', () => {
    const cards = getMilestonesForMilestoneCards(
      goal('AutomatedSavingsGoalConfig', {
        ...deposits,
        madeTenthContribution: at(20),
        saved25Percent: null,
        saved50Percent: at(60),
      }),
    );
    // Reached milestones, the null one and the absent ones drop out. The order follows progress,
    // 60 before 20, although the tenth deposit comes first in the milestone order.
    expect(cards?.map(({ key }) => key)).toEqual(['saved50Percent', 'madeTenthContribution']);
  });
});

test('the texts for closing all accounts name each source account once, and mention a withdrawal if needed', () => {
  const from = (name: string, number: string, displayedBalance = 0) => ({
    displayedBalance,
    savingsPlan: { sourceAccount: { number, institution: { name } } },
  });
  const empty = [from('Harbor', '1111'), from('Harbor', '1111')];
  expect(describeClosure(empty).buttonLabel).toBe('Close My Accounts');
  // One cent in a single account is enough to switch all the texts to a withdrawal.
  const { buttonLabel, explanation } = describeClosure([...empty, from('Crest', '2222', 1)]);
  expect(buttonLabel).toBe('Withdraw & Close My Accounts');
  expect(explanation).toMatch(
    /to your Harbor checking account ending in 1111 and your Crest checking account ending in 2222\.$/,
  );
});
