/*
 * Checks that the milestone sheet is offered a deposit callback only for a goal that is not being
 * closed.
 */
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { openModal } from '~/navigation/helpers/openModal';
import { openMilestoneDetails } from './openMilestoneDetails';

// Without a factory, Jest replaces openModal with a mock that only records its calls, so no sheet
// opens.
jest.mock('~/navigation/helpers/openModal');

test.each([
  ['that is not being closed offers a', null, expect.any(Function)],
  ['that is being closed offers no', '2027-03-05T12:00:00Z', null],
])('an unreached milestone of a goal %s deposit', (_, markedForClosureAt, onMakeDepositRequest) => {
  // The cast allows a goal with just the fields that matter here.
  const goal = { name: 'Trip', markedForClosureAt } as FinancialGoal;
  const milestone = { achievedDate: null, progressPercent: 50 } as never;
  const actions = { navigateToGoalDeposit: jest.fn(), navigateToCreateNewGoal: jest.fn() };
  openMilestoneDetails(goal, 'saved25Percent', milestone, actions);
  expect(openModal).toHaveBeenLastCalledWith(
    expect.anything(),
    expect.objectContaining({ onMakeDepositRequest }),
  );
});
