/*
 * Tests the screens that deal with income, expenses and savings amounts against a fake service.
 * `renderScreen` shows one screen with prepared answers and returns the `service` along with
 * `opened`, the screens opened so far. The first two tests do not type into the screen for
 * entering money: they take `onContinue` from the params in `opened` and call it directly. Results
 * are read from requests to the service, from visible text or from the arguments of mock
 * callbacks.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { AutomaticSavingsPlanGoalCalculator } from './AutomaticSavingsPlanGoalCalculator';
import { AvailableMonthlySavingsInfo } from './AvailableMonthlySavingsInfo';
import { CustomSavingsPlanGoalCalculator } from './CustomSavingsPlanGoalCalculator';
import { EditFinancialInfoSheet } from './EditFinancialInfoSheet';
import { MoneySelector } from './MoneySelector';

const goals = [{ id: 1, config: { __typename: 'CustomSavingsGoalConfig' } }];
/**
 * Only the income varies. The expenses stay at 321_000 cents, which appear on screen as $3,210.
 */
const info = (monthlyIncomeCents: number) => ({
  GoalsFinancialInfo: {
    viewer: {
      financialGoalFeature: {
        goals,
        financialInfo: { monthlyIncomeCents, monthlyExpensesCents: 321_000 },
      },
    },
  },
});
/**
 * The part of an opened screen's params that the tests use.
 */
interface Entry {
  initialCents: number;
  onContinue: (cents: number) => Promise<void>;
}

// Tries the same change of income twice: the service refuses it first and accepts it later, so the
// two plans show the difference.
test('the savings slider uses a new income only once the service has saved it', async () => {
  const proceed = jest.fn();
  const { service, opened } = await renderScreen(
    () => (
      <CustomSavingsPlanGoalCalculator
        flow="edit"
        totalCentsToSave={null}
        onContinue={proceed}
        onCloseButtonPress={jest.fn()}
      />
    ),
    {
      route: Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator,
      api: { ...info(400_000), SetFinancialGoalUserInfo: new Error('No') },
    },
  );
  await fireEvent.press(await screen.findByLabelText('Edit monthly income'));
  await waitFor(() => expect(opened).toHaveLength(1));
  const { initialCents, onContinue } = opened[0]!.params as Entry;
  expect(initialCents).toBe(400_000);
  // The service answers this save with an error, and the failure opens a second screen.
  await act(() => onContinue(600_000));
  await waitFor(() => expect(opened).toHaveLength(2));
  // Presses "Continue" and reads the latest call of `proceed`, so each use returns the plan as it
  // stands at that moment.
  const readPlan = async () => {
    await fireEvent.press(screen.getByText('Continue'));
    return (proceed.mock.lastCall as [{ savingsGoalTypeDetail: Record<string, unknown> }])[0]
      .savingsGoalTypeDetail;
  };
  // The refused income of 600_000 must not appear here, and the plan must not be marked as edited.
  const before = await readPlan();
  expect(before).toMatchObject({
    monthlyIncomeCents: 400_000,
    incomeEdited: false,
    hasGoals: true,
  });

  // From now on the service accepts the change and reports the new income when asked again. The
  // expenses must be sent along unchanged.
  service.answer({ ...info(600_000), SetFinancialGoalUserInfo: {} });
  await act(() => onContinue(600_000));
  await waitFor(() =>
    expect(service.requestsOf('SetFinancialGoalUserInfo').at(-1)?.variables).toMatchObject({
      input: { monthlyIncomeCents: 600_000, monthlyExpensesCents: 321_000 },
    }),
  );
  expect(await readPlan()).toMatchObject({ incomeEdited: true });

  // A custom amount applies until the slider moves again.
  await fireEvent.press(screen.getByText('Choose custom amount'));
  // The income entry was the first screen and the failed save opened the second, so the custom
  // amount is at index 2.
  await waitFor(() => expect(opened).toHaveLength(3));
  await act(async () => void (opened[2]!.params as Entry).onContinue(200_000));
  expect(await readPlan()).toMatchObject({ minSavingsCents: 200_000 });
  await fireEvent.press(screen.getByLabelText('Save less'));
  // 200_000 cents are 33% of the income of 600_000. The next lower bound is 15%, which makes
  // 90_000.
  expect(await readPlan()).toMatchObject({ minSavingsCents: 90_000 });
  const ticks = screen.getByTestId('savings-ticks');
  await fireEvent(ticks, 'responderGrant', { nativeEvent: { pageX: 100 } });
  // A drag of 30 points to the right lowers the rate by 3 percentage points, from 15% to 12%. 12%
  // of 600_000 is 72_000.
  await fireEvent(ticks, 'responderMove', { nativeEvent: { pageX: 100 + 3 * 10 } });
  expect(await readPlan()).toMatchObject({ minSavingsCents: 72_000 });
});

// The request contains both amounts, so the one that was not edited has to be sent with its old
// value: the income stays at 400_000 while the expenses drop from 321_000 to 300_000.
test('changing the expenses does not change the income', async () => {
  const { service, opened } = await renderScreen(EditFinancialInfoSheet, {
    route: Route.AppModal_FinancialGoalsEditFinancialInfo,
    api: { ...info(400_000), SetFinancialGoalUserInfo: {} },
  });
  // Finds the expenses by their formatted amount, which differs from the income of $4,000.
  await fireEvent.press(await screen.findByText('$3,210'));
  await waitFor(() => expect(opened).toHaveLength(1));
  const { initialCents, onContinue } = opened[0]!.params as Entry;
  expect(initialCents).toBe(321_000);
  await act(async () => void onContinue(300_000));
  await waitFor(() =>
    expect(service.requestsOf('SetFinancialGoalUserInfo')[0]?.variables).toMatchObject({
      input: { monthlyIncomeCents: 400_000, monthlyExpensesCents: 300_000 },
    }),
  );
});

// The second column is the number of times that the back callback must run after a valid amount:
// once normally, and not at all with `disableGoBack`.
test.each([
  [false, 1],
  [true, 0],
])(
  'the screen for entering an amount of money accepts only a valid amount (disableGoBack: %s)',
  async (disableGoBack, closed) => {
    const [onContinue, close] = [jest.fn(), jest.fn()];
    await renderScreen(
      () => (
        <MoneySelector
          {...{ onContinue, disableGoBack }}
          initialCents={321_000}
          maximumCents={500_000}
          onBackButtonPress={close}
          onCloseButtonPress={jest.fn()}
        />
      ),
      { route: Route.AppModal_FinancialGoalsMoneySelector },
    );
    const proceed = () => fireEvent.press(screen.getByText('Continue'));
    // Once the field is empty it no longer shows $3,210, so the later steps find it by its label.
    await fireEvent.changeText(screen.getByDisplayValue('$3,210'), '');
    await proceed();
    // $5,001 is 500_100 cents, just above the maximum of 500_000.
    await fireEvent.changeText(screen.getByLabelText('Amount'), '5001');
    await proceed();
    expect(onContinue).not.toHaveBeenCalled();
    // Exactly the maximum, which must be accepted.
    await fireEvent.changeText(screen.getByLabelText('Amount'), '5000');
    await proceed();
    // Comparing the whole list of calls shows that the amount arrives once, and in cents although
    // it was typed in dollars.
    expect(onContinue.mock.calls).toEqual([[500_000]]);
    expect(close).toHaveBeenCalledTimes(closed);
  },
);

// Only goals 1 and 5 count: 30_000 + 25_000 is 55_000, or 13.75% of 400_000, shown as 13%. Each of
// the other three would add 25 percentage points if it were included, so a missing filter is easy
// to notice.
test('goals that accept no deposits do not count toward the share of income that the user saves', async () => {
  // `more` adds the field that makes a goal complete, paused or marked for closure.
  const saving = (id: number, maxSavingsCents: number, more = {}) => ({
    id,
    monthlySavings: { maxSavingsCents },
    ...more,
  });
  const stopped = '2027-01-05T12:00:00Z';
  await renderScreen(AvailableMonthlySavingsInfo, {
    route: Route.AppModal_FinancialGoalsEditFinancialInfo,
    api: {
      FinancialGoalsSavingsInfo: {
        viewer: {
          financialGoalFeature: {
            financialInfo: { monthlyIncomeCents: 400_000 },
            goals: [
              saving(1, 30_000),
              saving(2, 100_000, { isComplete: true }),
              saving(3, 100_000, { pausedAt: stopped }),
              saving(4, 100_000, { markedForClosureAt: stopped }),
              saving(5, 25_000),
            ],
          },
        },
      },
    },
  });
  expect(await screen.findByText('You put about 13% of your income toward goals.')).toBeTruthy();
});

test('the savings calculator starts with the goal’s current risk level', async () => {
  // The levels differ only in their lower end, so the text on screen reveals which one is
  // selected.
  const range = (minSavingsCents: number) => ({ minSavingsCents, maxSavingsCents: 90_000 });
  const estimatedAutomatedSavings = {
    comfy: range(10_000),
    moderate: range(20_000),
    aggressive: range(30_000),
  };
  const proceed = jest.fn();
  await renderScreen(
    () => (
      <AutomaticSavingsPlanGoalCalculator
        flow="edit"
        totalCentsToSave={100_000}
        initialRisk="aggressive"
        onContinue={proceed}
      />
    ),
    {
      route: Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator,
      api: {
        GoalsEstimatedAutomatedSavings: {
          viewer: { financialGoalFeature: { goals, financialInfo: { estimatedAutomatedSavings } } },
        },
      },
    },
  );
  // $300 is the lower end of the aggressive range alone. Waiting for this text also makes sure
  // that the estimate has loaded before "Continue" is pressed.
  await screen.findByText('$300-900 a month');
  await fireEvent.press(screen.getByText('Continue'));
  expect(proceed).toHaveBeenCalledWith({
    savingsGoalTypeDetail: expect.objectContaining({
      config: { type: 'AutomatedSavings', settings: { riskTolerance: 'aggressive' } },
      // A user who already has goals is not asked for a legal name again.
      hasGoals: true,
    }) as object,
  });
});
