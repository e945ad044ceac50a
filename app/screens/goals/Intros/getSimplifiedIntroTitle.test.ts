/*
 * Checks the intro title for each branch of `getSimplifiedIntroTitle`, with one table row per
 * combination of onboarding type and selected goal.
 */
import { getSimplifiedIntroTitle } from './getSimplifiedIntroTitle';

const subGoal = (slug: string, goalName: string) => ({ slug, goalName });

test.each([
  [false, undefined, 'You told us you wanted to save to pay off your loan!'],
  [false, subGoal('house', 'A house'), 'You told us you wanted to save for a house!'],
  [true, undefined, 'Let’s start saving for your financial goals!'],
  [true, subGoal('savings_other', 'Other'), 'You told us you have a savings goal!'],
  [
    true,
    subGoal('pay_off_debt', 'To pay off debt'),
    'You told us you wanted to save to pay off debt!',
  ],
  [true, subGoal('house', 'A house'), 'You told us you wanted to save for a house!'],
])(
  'the savings intro (extended onboarding: %s, selected goal: %j) has the title “%s”',
  (isExtendedOnboarding, chosen, title) => {
    // The same goal name goes into every row, yet it shows up in the first title alone. The other
    // rows thus also prove that it is ignored there.
    const goalName = 'Pay off my loan';
    expect(getSimplifiedIntroTitle({ isExtendedOnboarding, goalName, subGoal: chosen })).toBe(
      title,
    );
  },
);
