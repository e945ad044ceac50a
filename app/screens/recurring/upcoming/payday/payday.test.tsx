/*
 * Tests the payday view and the parts around it, from single rows and hooks to the whole upcoming
 * page. Screens are rendered with mocked API responses, and the tests check the visible text, the
 * requests sent and the routes opened. Hooks that need only the store run in a plain Provider.
 * Dismissals and cohorts live in the shared store, so tests set the values they depend on before
 * rendering.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Route } from '~/navigation/helpers/Route';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { useCanEnrollCreditCards } from '../../page/useCanEnrollCreditCards';
import { useBlurredCardExperiment } from '../cards/useBlurredCardExperiment';
import { UpcomingSubscriptions } from '../UpcomingSubscriptions';
import { MinimumDueRow } from './MinimumDueRow';
import { PaydayViewIntroModal } from './PaydayViewIntroModal';
import { PaycheckListDetailsSheet } from './PaycheckListDetailsSheet';
import { usePaydayViewIntro } from './usePaydayViewIntro';

// Runs once with an estimated amount and the switch off, and once with the bank's amount and the
// switch on, which covers both labels and both directions.
test.each([
  ['estimated', false, 'Use minimum due (~$35.50)'],
  ['bank', true, 'Use minimum due ($35.50)'],
])(
  'an error message appears if “Use minimum due” cannot be switched (case %#)',
  async (source, isChosen, label) => {
    const { opened, service } = await renderScreen(
      () => (
        <MinimumDueRow
          subscriptionId="card"
          minimumDue={{ amount: 3550, source }}
          isChosen={isChosen}
        />
      ),
      { route: Route.Recurring_Upcoming, api: { SetUseMinimumDue: new Error('Not now') } },
    );
    await fireEvent.press(screen.getByRole('switch', { name: label, checked: isChosen }));
    // The mutation fails asynchronously, so the error screen has to be awaited.
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]?.params).toMatchObject({ message: 'Not now' });
    // The request must carry the opposite of the current state: true in the first case and false
    // in the second.
    expect(service.requestsOf('SetUseMinimumDue')[0]?.variables['input']).toEqual({
      subscriptionNodeId: 'card',
      useMinimumDue: !isChosen,
    });
  },
);

test('the payday view shows its introduction until the user has confirmed it', async () => {
  const requestClose = jest.fn();
  // Reads the store at the time of the call, so it sees the value after the button press.
  const isKnown = () => getStore().getState().dismissables.paydayViewIntroModal;
  // Runs the hook alone, so the opened modal can come from nothing else.
  const View = () => {
    usePaydayViewIntro();
    return null;
  };
  // Puts the user back into the state of not having seen the introduction.
  setDismissableValue('paydayViewIntroModal', false);
  const { opened } = await renderScreen(View, { route: Route.Recurring_Upcoming });
  // The modal may not be closable, because confirming it is what stores the dismissal.
  await waitFor(() => expect(opened).toMatchObject([{ params: { canClose: false } }]));
  // The modal was only recorded as opened above, so it is rendered here by itself to press its
  // button.
  await renderScreen(() => <PaydayViewIntroModal {...{ requestClose }} />, {
    route: Route.AppModal_Alert,
  });
  await fireEvent.press(screen.getByText('Awesome, thanks!'));
  expect([isKnown(), requestClose.mock.calls.length]).toEqual([true, 1]);
  // Rendering the hook again with the stored dismissal must open nothing.
  const second = await renderScreen(View, { route: Route.Recurring_Upcoming });
  expect(second.opened).toEqual([]);
});

test('the next paychecks are listed with their dates and expected amounts', async () => {
  // Both paychecks belong to the same job, so only their dates keep the row keys apart.
  const paycheck = (id: string, chargeDate: string, chargeAmount: number | null) => ({
    id,
    chargeDate,
    chargeAmount,
    subscription: { id: 'job' },
  });
  await renderScreen(PaycheckListDetailsSheet, {
    route: Route.Recurring_Upcoming,
    api: {
      UpcomingIncomePaychecks: {
        viewer: {
          upcomingSubscriptionCharges: {
            incomeSubscriptions: [
              paycheck('1', '2027-01-08', -210_050),
              paycheck('2', '2027-01-22', null),
            ],
          },
        },
      },
    },
  });
  await screen.findByText('Next Paychecks');
  const texts = screen.getAllByText(/./).map(({ props }) => props['children'] as string);
  // The first two texts are the headings. Three remain for two paychecks, because the second has a
  // null amount and shows only its date.
  expect(texts.slice(2)).toEqual(['Fri, Jan 8', '$2,100.50', 'Fri, Jan 22']);
});

// The pairs in the last column stand for the spending tab and the recurring tab, in this order.
// The fourth case shows that dismissing one card does not hide the other.
test.each([
  ['spending', false, [true, false]],
  ['recurring', false, [false, true]],
  ['combined', false, [true, true]],
  ['combined', true, [false, true]],
  ['off', false, [false, false]],
])(
  'the card “Are all of your accounts linked?” appears in the tabs that an experiment selects (case %#)',
  async (cohort, isDismissed, shown) => {
    // Only the spending value varies. The expected results rely on the recurring card not being
    // dismissed in any case.
    setDismissableValue('blurredInsightsSpending', isDismissed);
    // The cast lets a plain object pass for the generated fragment type. The cohort 'off' yields a
    // slug that covers no tab.
    const viewer = { blurredInsights: { slug: `blurred-insights_${cohort}` } } as never;
    const { result } = await renderHook(() => useBlurredCardExperiment(viewer), {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={getStore()}>{children}</Provider>
      ),
    });
    expect([result.current.showBlurredSpending, result.current.showBlurredRecurring]).toEqual(
      shown,
    );
  },
);

// The first case meets every condition, and each of the others breaks exactly one, so a failure
// points to the condition at fault.
test.each([
  ['offered if the bank reports how much is owed', {}, true],
  ['not offered if the bank does not report how much is owed', { features: [] }, false],
  ['not offered if it is already turned on', { isEnabled: true }, false],
  ['not offered after the user dismissed the offer', { isDismissed: true }, false],
])('credit card tracking is %s', async (_, more, isOffered) => {
  // The values of a case replace these defaults, which describe a user who gets the offer.
  const { features, isEnabled, isDismissed } = {
    features: ['liabilities'],
    isEnabled: false,
    isDismissed: false,
    ...more,
  };
  // The cohort is switched on for all cases, and the spread keeps the other cohorts as they are.
  setCohorts({
    ...getStore().getState().abtests,
    liabilityBackedCreditCardSubscriptions: true,
  });
  setDismissableValue('creditCardsEnrollmentCard', isDismissed);
  const viewer = {
    attributes: { hasCreditCardExperienceEnabled: isEnabled },
    creditAccounts: { edges: [{ node: { institution: { features } } }] },
  };
  const { result } = await renderHook(() => useCanEnrollCreditCards(viewer as never), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={getStore()}>{children}</Provider>
    ),
  });
  expect(result.current).toBe(isOffered);
});

/**
 * Builds a charge that is due a number of days from now, so that the distances hold on whichever
 * day the tests run. The extra fields go into the subscription, not into the charge itself.
 */
const upcoming = (name: string, days: number, chargeAmount: number, more: object = {}) => ({
  id: name,
  chargeDate: DateTime.now().plus({ days }).toISODate(),
  chargeAmount,
  paymentStatus: null,
  subscription: {
    id: `subscription_${name}`,
    _id: days,
    custom_name: name,
    active: true,
    nextCharge: { chargeAmount },
    ...more,
  },
});

test('the payday view lists the bills before payday and the cash that is left after them', async () => {
  const minimumDue = { amount: 3500, source: 'bank' };
  const [gym, card, music] = [
    upcoming('Gym', 1, 3000),
    {
      ...upcoming('Card', 9, 80_000, { useMinimumDue: true, minimumDue }),
      paymentStatus: 'payment_submitted',
    },
    upcoming('Music', 10, 1200),
  ];
  const pay = upcoming('Salary', 12, -250_000, { isIncome: true });
  const rent = upcoming('Rent', 20, 90_000);
  const account = (name: string, displayedBalance: number) => ({
    node: { id: name, name, displayedBalance, masterAccount: { institution: { name: 'Bank' } } },
  });
  const { opened, service } = await renderScreen(UpcomingSubscriptions, {
    route: Route.Recurring_Upcoming,
    api: {
      CanLinkBankAccount: { viewer: { canLinkBankAccount: { allowed: true } } },
      // Answers according to the requested view, so the test notices if switching does not send a
      // new request with the other setting.
      UpcomingSubscriptionsMonitored: ({ isPaydayView }) => ({
        viewer: {
          activeCharges: { edges: [{ node: {} }] },
          blurredInsights: { slug: 'blurred-insights_combined' },
          checkingAccounts: { edges: [account('Joint', 120_000), account('Own', 30_000)] },
          upcomingSubscriptionCharges: {
            visibleItems: isPaydayView ? [gym] : [gym, card, music, pay, rent],
            itemsBeforePaycheck: [gym, card, music],
            itemsAfterPaycheck: [rent],
            paycheck: pay,
          },
        },
      }),
    },
  });
  // Compares the names on the screen in order. A missing, additional or misplaced charge makes it
  // fail.
  const see = (...names: string[]) =>
    expect(
      screen.queryAllByText(/^(Gym|Card|Music|Salary|Rent)$/).map(({ props }) => props.children),
    ).toEqual(names);
  // Only Gym, due tomorrow with 3000 cents, falls within seven days, although the response lists
  // all five charges as visible items.
  await screen.findByText('You have 1 recurring charge for $30 in the next 7 days.');
  see('Gym');
  await fireEvent.press(screen.getByText('See 4 later charges'));
  see('Gym', 'Card', 'Music', 'Salary', 'Rent');
  // Card has a minimum due and is on the screen now, but the switch belongs to the payday view
  // only.
  expect(screen.queryByText(/^Use minimum due/)).toBeNull();

  await fireEvent.press(screen.getByText('Payday'));
  await screen.findByText(
    'You have 3 recurring charges from checking for $77 before your next payday.',
  );
  // Three charges before a paycheck that is 12 days away are folded, and Rent waits behind “see
  // more”, so only the paycheck remains.
  see('Salary');
  expect(
    service.requestsOf('UpcomingSubscriptionsMonitored').map(({ variables }) => variables),
  ).toEqual([{ isPaydayView: false }, { isPaydayView: true }]);
  // Pressing the total in the calculation must unfold the list above it, which checks the path
  // from `SafeToSpend` through `PaydayView` to the handle.
  await fireEvent.press(screen.getByText('Bills Before Payday'));
  see('Gym', 'Card', 'Music', 'Salary');
  screen.getByText('in 9 days');
  screen.getByRole('switch', { name: 'Use minimum due ($35.00)', checked: true });
  // The cash is 120000 + 30000 = 150000 cents. The bills are 3000 + 3500 + 1200 = 7700, with the
  // minimum due for Card, which leaves 142300.
  for (const text of ['$1,500', '$77', '$1,423']) screen.getByText(text);
  // The account names come into view only after this row has been unfolded.
  await fireEvent.press(screen.getByText('Current Cash'));
  screen.getByText('Joint');
  screen.getByText('Own');
  await fireEvent.press(screen.getByLabelText('More options for Card'));
  // The action sheet must receive the date and the payment status of this charge, not just its
  // subscription.
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_SubscriptionActions,
        params: {
          chargeDate: card.chargeDate,
          paymentStatus: 'payment_submitted',
          subscription: { id: 'subscription_Card' },
        },
      },
    ]),
  );

  await fireEvent.press(screen.getByText('Link an account'));
  await waitFor(() => expect(opened).toHaveLength(2));
  // Calls the callback by hand in place of a real linking flow. It changes the store, so it runs
  // inside `act` to let the page update.
  await act(async () => (opened[1]!.params as { onSuccess: () => void }).onSuccess());
  // Confirms that the page is still rendered, so the missing card below is not just the result of
  // an empty screen.
  screen.getByText('Bills Before Payday');
  expect(screen.queryByText('Are all of your accounts linked?')).toBeNull();
  // The spending tab stops asking the user to link accounts, too.
  expect(getStore().getState().dismissables.blurredInsightsSpending).toBe(true);
});
