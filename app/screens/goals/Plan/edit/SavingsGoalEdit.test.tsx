/*
 * Drives the edit form of a goal through its screen and checks the requests it sends, the alerts
 * it opens and when it leaves. Each test renders the same paused custom goal with the open goals
 * flag on or off. The service rejects edits until a test supplies the accepted answer. Because
 * leaving is a mock, the form stays mounted after a save, which lets one test save several times
 * and compare the requests by index.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Toast } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { SavingsGoalEdit } from './SavingsGoalEdit';

/**
 * Shared by the tests, so it is cleared before each one; the expected counts are totals within a
 * single test.
 */
const leave = jest.fn();
beforeEach(() => leave.mockClear());
// A toast left over from one test could satisfy a text query in the next.
afterEach(() => act(() => Toast.dismissAll()));

/**
 * Relative to today, so the goal's date does not slip into the past as time goes by.
 */
const nextYear = DateTime.now().plus({ years: 1 }).toISODate();
/**
 * Holds just the fields that these tests need, hence the cast. Amounts are in cents: 250_050
 * appears as $2,500.50.
 */
const goal = {
  id: 7,
  name: 'Trip',
  totalCentsToSave: 250_050,
  desiredAchievedDate: nextYear,
  pausedAt: '2026-01-05T12:00:00Z',
  monthlySavings: { minSavingsCents: 12_550, maxSavingsCents: 12_550 },
  config: {
    __typename: 'CustomSavingsGoalConfig',
    transferConfig: { transferCadence: 'everyTwoWeeks' },
    destinationAccount: { savingsPlan: { min_source_balance: 30_000 } },
  },
} as unknown as SavingsGoal;

/**
 * Passing null for pausedAt gives a goal that is not paused, since a default parameter replaces
 * only undefined.
 */
async function open(slug: string, pausedAt = goal.pausedAt) {
  const pressBack = watchBackButton();
  const view = await renderScreen(
    () => (
      <SavingsGoalEdit
        goal={{ ...goal, pausedAt }}
        onBackButtonPress={leave}
        onDeleteGoal={jest.fn()}
      />
    ),
    {
      route: Route.FinancialGoalsDetails_Edit,
      api: {
        SavingsGoalEdit: { viewer: { openGoalsEdit: { slug } } },
        EditFinancialGoal: new Error('No'),
      },
    },
  );
  // Waits until the form shows the goal's name, so tests can use the fields at once.
  await screen.findByDisplayValue('Trip');
  // Read anew on each call, in the order of sending. Rejected requests are included.
  const sent = () => view.service.requestsOf('EditFinancialGoal').map(({ variables }) => variables);
  // The count is the total of screens and alerts opened so far, so an unexpected extra one makes
  // the wait fail.
  const alerted = async (count: number) => {
    await waitFor(() => expect(view.opened).toHaveLength(count));
    return view.opened.at(-1)!.params as Required<AlertParams>;
  };
  return { ...view, pressBack, sent, alerted };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const accepted = { EditFinancialGoal: { editFinancialGoal: { goal: { id: 7 } } } };

// Walks through leaving unchanged, with invalid fields, with a failing save and with a successful
// one, and then saves again with another method.
test('the form of a goal asks the user before it discards unsaved changes', async () => {
  const { service, pressBack, sent, alerted } = await open('open-goals-edit_off');
  await pressBack();
  expect(leave).toHaveBeenCalledTimes(1);

  // A name of only a space counts as invalid, just like the empty total, which makes the two
  // fields in the alert.
  await fireEvent.changeText(screen.getByLabelText('Goal Name'), ' ');
  await fireEvent.changeText(screen.getByLabelText('Goal Total'), '');
  await pressBack();
  expect((await alerted(1)).title).toBe('There are 2 fields that need attention.');
  await fireEvent.changeText(screen.getByLabelText('Goal Name'), 'Long trip');
  await fireEvent.changeText(screen.getByLabelText('Goal Total'), '$2,600');
  await pressBack();
  const question = await alerted(2);
  expect(question.title).toBe('You have unsaved changes.');
  // The first button saves. The service still rejects here, so the error shows and the form is not
  // left.
  await act(async () => question.buttons[0]?.onPress?.());
  expect(await screen.findByText('Error updating goal')).toBeOnTheScreen();
  expect(leave).toHaveBeenCalledTimes(1);

  service.answer(accepted);
  await fireEvent.press(screen.getByText('Target Completion Date'));
  // The date picker is recorded like an alert, which makes it the third opened item.
  const calendar = (await alerted(3)) as { onChange?: (date: string) => void };
  const inTwoYears = DateTime.now().plus({ years: 2 }).toISODate();
  await act(async () => calendar.onChange?.(inTwoYears));
  await press('Save');
  expect(await screen.findByText("We've updated your goal.")).toBeOnTheScreen();
  await pressBack();
  // One call each for the first back press, the successful save and this last back press, which
  // needs no question because the changes are saved.
  expect(leave).toHaveBeenCalledTimes(3);
  // Expected in both later requests. The date is matched by its beginning only, so a time may
  // follow it.
  const changed = {
    goalId: 7,
    name: 'Long trip',
    totalCentsToSave: 260_000,
    desiredAchievedDate: expect.stringMatching(`^${inTwoYears}`) as string,
  };
  // Index 1, because the rejected attempt was index 0. The plan's values come from the goal and
  // were not touched.
  expect(sent()[1]).toMatchObject({
    input: {
      ...changed,
      config: {
        customSaving: {
          monthlySavingsCents: 12_550,
          transferCadence: 'everyTwoWeeks',
          minSourceBalanceCents: 30_000,
        },
      },
    },
  });
  // The goal is paused, yet editing it within the custom method leaves the pause alone.
  expect(sent()[1]).not.toHaveProperty('input.pause');

  await fireEvent.press(screen.getByText('Smart Savings'));
  await press('Save');
  expect(await screen.findByText(/will resume deposits/)).toBeOnTheScreen();
  // Changing to automated saving resumes the paused goal. The goal had no pace of its own, so
  // moderate is what the form supplies.
  expect(sent()[2]).toMatchObject({
    input: {
      ...changed,
      pause: false,
      config: { automatedSavings: { savingsRiskTolerance: 'moderate' } },
    },
  });
});

test('a goal can be changed to an open goal, which has no total and no completion date', async () => {
  const { service, sent } = await open('open-goals-edit_on');
  service.answer(accepted);
  // An empty total would be invalid for a target goal. Changing to an open goal removes the field,
  // and the save goes through.
  await fireEvent.changeText(screen.getByLabelText('Goal Total'), '');
  await fireEvent.press(screen.getByText('Open Goal'));
  expect(screen.queryByLabelText('Goal Total')).not.toBeOnTheScreen();
  await press('Save');
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  expect(sent()[0]).toMatchObject({
    input: {
      totalCentsToSave: null,
      desiredAchievedDate: null,
      config: { customOpenSavings: { monthlySavingsCents: 12_550 } },
    },
  });
  // Changing back shows the goal's total of 250_050 cents again and not the text that was cleared.
  await fireEvent.press(screen.getByText('Target Goal'));
  expect(screen.getByDisplayValue('$2,500.50')).toBeOnTheScreen();
});

// Starts with a goal that is not paused, so the change to automated saving must not send a pause
// value.
test('“Help me choose” in a goal’s form fills in the savings plan from the calculator', async () => {
  const { opened, service, sent } = await open('open-goals-edit_off', null);
  service.answer(accepted);
  // Opens the calculator, checks the route and the risk it starts with, then plays its result back
  // through onContinue. The number of opened items is read before the press, so the helper works
  // at any point of a test.
  const choose = async (route: Route, initialRisk: string, plan: object) => {
    const { length } = opened;
    await fireEvent.press(screen.getByText('Help me choose'));
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    expect(opened.at(-1)).toMatchObject({ name: route, params: { flow: 'edit', initialRisk } });
    const { onContinue } = opened.at(-1)!.params as { onContinue: (update: object) => void };
    await act(async () => onContinue({ savingsGoalTypeDetail: plan }));
  };
  await fireEvent.changeText(screen.getByLabelText('Monthly Savings'), '$0');
  await press('Save');
  expect(await screen.findByText(/^Please select a Monthly Savings Value/)).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText('Monthly Savings'), '$400');
  await press('Save');
  expect(await screen.findByText('Must be at least $500.00')).toBeOnTheScreen();
  expect(await screen.findByText(/^We can’t save your changes until/)).toBeOnTheScreen();
  // The empty settings stand for a custom plan: the amount becomes 15_000 cents, shown as $150,
  // and the risk tolerance stays moderate.
  await choose(Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator, 'moderate', {
    config: { settings: {} },
    minSavingsCents: 15_000,
  });
  expect(screen.getByLabelText('Monthly Savings')).toHaveDisplayValue('$150');
  await press('Save');
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  await fireEvent.press(screen.getByText('Smart Savings'));
  // The second round expects comfy as the starting risk, which proves that the first result
  // reached the form.
  for (const [before, riskTolerance] of [
    ['moderate', 'comfy'],
    ['comfy', 'aggressive'],
  ] as const)
    await choose(Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator, before, {
      config: { settings: { riskTolerance } },
      minSavingsCents: 30_000,
    });
  await press('Save');
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(2));
  expect(sent()[1]).not.toHaveProperty('input.pause');
  // An array must match in length too, so this also shows that the saves stopped by validation
  // sent no request.
  expect(sent()).toMatchObject([
    { input: { config: { customSaving: { monthlySavingsCents: 15_000 } } } },
    { input: { config: { automatedSavings: { savingsRiskTolerance: 'aggressive' } } } },
  ]);
});
