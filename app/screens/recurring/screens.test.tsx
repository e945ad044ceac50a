/*
 * Renders the recurring screens and hooks with prepared server answers, and checks what the user
 * sees, what is requested and which screens open. `renderScreen` takes the answers by the name of
 * the operation and returns the recorded requests and openings. `service.answer` sets a different
 * answer later, so a test can go from a failure to a success. The helpers `press` and `refusal`
 * are declared halfway down, yet earlier tests can use them, because test bodies run after the
 * whole file has been loaded.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Toast } from '~/component-library';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { setAppState } from '~/state/slices/appState/setAppState';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { withHeader } from '~/testing/withHeader';
import { logger } from '~/utilities/logger/logger';
import { promptForAction } from './actions/promptForAction';
import { SubscriptionActionsSheet } from './actions/SubscriptionActionsSheet';
import { SubscriptionRemovalModal } from './actions/SubscriptionRemovalModal';
import { MonthlyOverview } from './all/MonthlyOverview';
import { SubscriptionList } from './all/SubscriptionList';
import { useSortKey } from './all/useSortKey';
import { RecurringCalendar } from './calendar/RecurringCalendar';
import { useDay } from './calendar/useDay';
import { SubscriptionsList } from './assign/SubscriptionsList';
import { AttachBillTransactions } from './add/AttachBillTransactions';
import { ManualBillForm } from './add/ManualBillForm';
import { ConfirmationScreen } from './creditCards/ConfirmationScreen';
import { EnableAlertsScreen } from './creditCards/EnableAlertsScreen';
import { InactiveDetailRow } from './detail/InactiveDetailRow';
import { ManageBundleButton } from './detail/ManageBundleButton';
import { NextBillDateRow } from './detail/NextBillDateRow';
import { PairedCreditCardAccount } from './detail/PairedCreditCardAccount';
import { SubscriptionOfferSurveySheet } from './detail/SubscriptionOfferSurveySheet';
import { SubscriptionScreen } from './detail/SubscriptionScreen';
import { EditSubscriptionForm } from './edit/EditSubscriptionForm';
import { RecurringExpensesScreen } from './expenses/RecurringExpensesScreen';
import { InactiveSubscriptions } from './inactive/InactiveSubscriptions';
import { UpcomingTabSubscriptionFooter } from './footers/SubscriptionFooter';
import { UserInquiryModal } from './inquiry/UserInquiryModal';
import { AddFreeTrialForm } from './trials/AddFreeTrialForm';
import { RecurringTab } from './tab/RecurringTab';
import { EditFreeTrialForm } from './trials/EditFreeTrialForm';
import { PaydayViewItems } from './upcoming/payday/PaydayViewItems';
import type { UpcomingItem } from './upcoming/UpcomingItem';
import { SafeToSpend } from './upcoming/payday/SafeToSpend';
import { UpcomingSubscriptions } from './upcoming/UpcomingSubscriptions';

// Puts back what the tests spy on, such as the toast, the logger and `Date.now`. Otherwise a
// stopped clock or a silent toast would carry over to later tests.
afterEach(() => jest.restoreAllMocks());

test('the form for editing a free trial shows a warning and closes if the trial no longer exists', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const onRequestClose = jest.fn();
  const Form = () => (
    <EditFreeTrialForm
      subscriptionId="gone"
      onRequestClose={onRequestClose}
      setNavigationOptions={() => {}}
    />
  );
  // The server knows the user but returns null for the trial, which is what the form gets for an
  // id that no longer exists.
  await renderScreen(Form, {
    route: Route.AppModal_EditFreeTrial,
    api: { EditTrialForm: { viewer: { __typename: 'User', id: 'user', subscription: null } } },
  });
  // The lookup finishes after the first render, so the test has to wait for the form to close
  // itself. The exact count also rules out a second call up to that moment.
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ variant: 'warning' }));
});

test('if more than two charges are due before payday, the payday view lists them only after a tap', async () => {
  // All charges of a group share one name, so counting the name on the screen counts the visible
  // rows. The index keeps their ids different.
  const charges = (name: string, count: number) =>
    Array.from({ length: count }, (_, index) => {
      const subscription = { id: name, custom_name: name, colors: {}, minimumDue: null };
      return { id: `${name}${index}`, chargeDate: '2026-03-05', subscription } as UpcomingItem;
    });
  const before = charges('Before', 3);
  const view = {
    viewer: {},
    visibleItems: before,
    paycheck: null,
    isPaycheckWithinSevenDays: false,
  };
  // Shows three views at once, told apart by the names of their charges: three charges before
  // payday, two before payday, and three with the paycheck due within seven days.
  const Items = () => (
    <>
      <PaydayViewItems
        {...view}
        itemsBeforePaycheck={before}
        itemsAfterPaycheck={charges('After', 9)}
      />
      <PaydayViewItems
        {...view}
        itemsBeforePaycheck={charges('One of two', 2)}
        itemsAfterPaycheck={[]}
      />
      <PaydayViewItems
        {...view}
        isPaycheckWithinSevenDays
        itemsBeforePaycheck={charges('This week', 3)}
        itemsAfterPaycheck={[]}
      />
    </>
  );
  await renderScreen(Items, { route: Route.Recurring_Upcoming });
  const count = (name: string) => screen.queryAllByText(name).length;
  // Only the first view hides its charges at the start. Two charges are few enough to be listed at
  // once, and a paycheck within seven days shows all three.
  expect(['Before', 'After', 'One of two', 'This week'].map(count)).toEqual([0, 0, 2, 3]);

  await fireEvent.press(screen.getByText('See 3 More'));
  expect(count('Before')).toBe(3);
  // The nine later charges appear in steps of up to four, so the counts are 4, 8 and 9. After the
  // last step nothing is left to reveal, and the button has to be gone.
  for (const revealed of [4, 8, 9]) {
    await fireEvent.press(screen.getByText('see more'));
    expect(count('After')).toBe(revealed);
  }
  expect(count('see more')).toBe(0);
});

/**
 * Renders the upcoming tab for a user who has not linked a bank. `charges` is the number of active
 * charges the user has anyway, and `visibleItems` are the charges that the tab can list. There is
 * no paycheck, and the lists around payday are empty.
 */
const showUpcomingWithoutBank = async (charges: number, visibleItems: object[] = []) => {
  const none = { __typename: 'Connection', edges: [] };
  const cohort = { __typename: 'Cohort', slug: 'off' };
  const own = {
    __typename: 'SubscriptionEdge',
    node: { __typename: 'Subscription', id: 'subscription_1' },
  };
  // The account lists all use the same empty connection, so nothing counts as a linked bank.
  // `Array(charges).fill(own)` repeats one edge, which is enough here because just the number of
  // charges varies.
  const viewer = {
    __typename: 'User',
    id: 'user',
    attributes: { __typename: 'UserAttributes', id: 'user', hasCreditCardExperienceEnabled: false },
    masterAccounts: none,
    checkingAccounts: none,
    creditAccounts: none,
    subscriptionDismissedOffers: none,
    activeCharges: { ...none, edges: Array(charges).fill(own) },
    subscriptionGroupCounts: { __typename: 'SubscriptionGroupCounts', negotiable: 0 },
    blurredInsights: cohort,
    cancellationActiveActionsRedesignCohort: cohort,
    upcomingSubscriptionCharges: {
      __typename: 'UpcomingSubscriptionCharges',
      recentItems: [],
      visibleItems,
      itemsBeforePaycheck: [],
      itemsAfterPaycheck: [],
      paycheck: null,
      isPaycheckWithinSevenDays: false,
    },
  };
  await renderScreen(UpcomingSubscriptions, {
    route: Route.Recurring_Upcoming,
    api: { UpcomingSubscriptionsMonitored: { viewer } },
  });
};

// A single charge of the user's own makes the difference between the prompt to link a bank and the
// normal page. The first entry of a row only completes the test's title.
test.each([
  ['asks the user to link one', 0, 'Find your subscriptions'],
  ['shows the week ahead if the user has added a charge', 1, 'A quiet week'],
])('without a bank, the upcoming tab %s', async (_, charges, text) => {
  await showUpcomingWithoutBank(charges);
  expect(await screen.findByText(text)).toBeTruthy();
});

/**
 * Counts the date from today, so the tests give the same result on any day. The amount is used
 * both for this date and for the next expected charge. A test that needs them to differ has to
 * replace one.
 */
const upcomingItem = (id: string, days: number, chargeAmount: number, isIncome = false) => ({
  id,
  chargeDate: DateTime.now().plus({ days }).toISODate(),
  chargeAmount,
  subscription: {
    id,
    custom_name: id,
    isIncome,
    active: true,
    colors: {},
    nextCharge: { chargeAmount },
  },
});

test('if no charge is due this week, the upcoming tab first shows only the next three charges', async () => {
  const names = ['Gym', 'Phone', 'Rent', 'Power', 'Water'];
  // The five charges are due in 10 to 14 days, so none of them falls within the next seven.
  await showUpcomingWithoutBank(
    1,
    names.map((name, index) => upcomingItem(name, 10 + index, 900)),
  );
  await screen.findByText('A quiet week');
  // “Power” is the fourth charge, so its absence shows that the list stops after three. The button
  // then counts the remaining two.
  expect(screen.queryByText('Power')).toBeNull();
  await press('See 2 later charges');
  // `getByText` throws if a name is missing or appears twice, so no `expect` is needed.
  for (const name of names) screen.getByText(name);
  // Switches to the payday view, which has no paycheck to show for this user, and back again. The
  // last press fails if the way back is missing.
  await press('Payday');
  await screen.findByText('No upcoming paycheck');
  await press('7 days');
});

test('the total of the week’s charges does not include paychecks', async () => {
  const gym = upcomingItem('Gym', 1, 3000);
  // The next amount, $35.00, differs from the $30.00 already paid, so the total and the row reveal
  // which of the two they use.
  const subscription = { ...gym.subscription, nextCharge: { chargeAmount: 3500 } };
  // Two charges count: $30.00 for the gym and $45.00 for the phone make $75. The salary is income,
  // and the rent is due in 20 days, after the week has ended.
  await showUpcomingWithoutBank(1, [
    { ...gym, paymentStatus: 'paid', subscription },
    upcomingItem('Salary', 2, 250_000, true),
    upcomingItem('Phone', 3, 4500),
    upcomingItem('Rent', 20, 90_000),
  ]);
  expect(
    await screen.findByText('You have 2 recurring charges for $75 in the next 7 days.'),
  ).toBeTruthy();
  // The gym charge is already paid, so it shows the amount paid instead of the next expected
  // amount.
  screen.getByText('$30.00');
});

test('the page of a credit card lists payments but not refunds, and leads to related charges', async () => {
  const charge = (id: string, more: object) => ({
    id,
    custom_name: id,
    visible: true,
    active: true,
    ...more,
  });
  // The charts have one bar each with a value of its own: 12 for the fee, 34 for the card and 46
  // for both together. The sum on the screen therefore tells which chart is shown.
  const fee = charge('Fee', {
    monthlyTransactionsBarChartData: [{ label: '3', value: '12' }],
  });
  // The card is inactive but visible, so its page still shows details. Its next date is returned
  // below as the `chargeDate` given to the actions sheet.
  const card = charge('Card', {
    active: false,
    monthlyTransactionsBarChartData: [{ label: '3', value: '34' }],
    nextCharge: { chargeDate: '2001-02-03', chargeAmount: 4567, chargeAmountFluctuates: true },
    liabilityAccount: {
      id: 'account_1',
      available_balance: 0,
      institution: { id: 'bank', features: ['liabilities'] },
      liabilityDetails: {
        minimumPaymentAmountCents: 3500,
        aprs: [
          { aprType: 'cash_apr', aprPercentage: 27.5 },
          { aprType: 'purchase_apr', aprPercentage: 19.9 },
        ],
      },
    },
  });
  const entry = (shortName: string, type = 'payment') => ({
    node: { id: shortName, shortName, date: '2026-03-02', transactionType: { name: type } },
  });
  const { opened } = await renderScreen(
    (props) => (
      <SubscriptionScreen
        {...props}
        setNavigationOptions={jest.fn()}
        goBack={jest.fn()}
        conversionScreen=""
      />
    ),
    {
      route: Route.HomeStack_Subscription,
      params: { subscriptionId: 'Card', title: null },
      api: {
        SubscriptionScreen: {
          viewer: {
            subscription: {
              ...card,
              relatedSubscriptionsMonthlyTransactionsBarChartData: [{ label: '3', value: '46' }],
              relatedSubscriptions: [fee, card],
            },
          },
        },
        // Answers according to the request's variables. The name “Both” appears only if the
        // related charges were requested too, and “Only Fee” only if the fee was requested by
        // itself.
        SubscriptionScreenTransactions: ({ id, withRelated }) => ({
          viewer: {
            subscription: {
              id,
              transactions: { edges: [entry(withRelated ? 'Both' : `Only ${id as string}`)] },
            },
          },
        }),
        SubscriptionScreenLiabilityTransactions: {
          viewer: { transactions: { edges: [entry('Payment'), entry('Shoes', 'Refund')] } },
        },
      },
    },
  );
  await screen.findByText('Payment');
  // The card's answer contains a payment and a refund. The refund must be missing once the payment
  // has appeared, so its absence is not just a matter of loading.
  expect(screen.queryByText('Shoes')).toBeNull();
  // These are the available balance of 0, the minimum payment, the interest rate for purchases
  // rather than the 27.5% for cash, and the next amount. The “~” marks an amount that fluctuates.
  for (const text of ['$0', '$35.00', '19.90%', '~$45.67']) screen.getByText(text);
  await press('Options');
  await waitFor(() => expect(opened).toMatchObject([{ params: { chargeDate: '2001-02-03' } }]));
  // The chart of a charge that has ended is hatched. The combined chart is not, because one of the
  // two charges continues.
  for (const [text, sum, hasEnded] of [
    ['Both', '$46', false],
    ['Only Fee', '$12', false],
    ['Payment', '$34', true],
  ] as const) {
    // The page starts with the card. Each press moves one view on, first to both charges together,
    // then to the fee and then round to the card again. “Previous charge” leads from there back to
    // the fee.
    await fireEvent.press(screen.getByRole('button', { name: 'Next charge' }));
    await screen.findByText(text);
    screen.getByText(sum);
    // The hatching shows up in the rendered tree as an angle of `-45deg`, so the test searches the
    // whole tree for that text.
    expect(JSON.stringify(screen.toJSON()).includes('-45deg')).toBe(hasEnded);
    expect(screen.queryAllByText('All 2 charges')).toHaveLength(text === 'Both' ? 1 : 0);
  }
  await fireEvent.press(screen.getByRole('button', { name: 'Previous charge' }));
  await screen.findByText('Only Fee');
});

test('a charge that was removed from the list shows a notice instead of its details', async () => {
  const goBack = jest.fn();
  // `visible: false` brings up the notice. Being inactive is not enough, as the card in the test
  // above shows.
  const gym = { id: 'Gym', custom_name: 'Gym', visible: false, active: false };
  await renderScreen(
    (props) => (
      <SubscriptionScreen
        {...props}
        setNavigationOptions={jest.fn()}
        goBack={goBack}
        conversionScreen=""
      />
    ),
    {
      route: Route.HomeStack_Subscription,
      params: { subscriptionId: 'Gym', title: 'Gym' },
      api: {
        SubscriptionScreen: { viewer: { subscription: { ...gym, relatedSubscriptions: [gym] } } },
      },
    },
  );
  await screen.findByText('This charge isn’t on your list');
  // Looks for the button after the notice has appeared, when the page has its data. The actions
  // must not be offered for a charge that is no longer listed.
  expect(screen.queryByText('Options')).toBeNull();
  await press('Go back');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('the monthly overview shows bills, subscriptions and their share of the user’s income', async () => {
  // The costs of $15.50 and $90.00 add up to the $105.50 expected below. The share of income
  // covers both months: 80,000 + 20,000 = 100,000 cents of 391,000 are 25.6%, shown as 26%.
  const viewer = {
    monthlySubscriptionsCost: 1550,
    monthlyBillsCost: 9000,
    amountEarned: 391_000,
    monthlyBillsSubscriptionsSpending: [
      { month: '2026-02-01', bills: 60_000, subscriptions: 20_000 },
      { month: '2026-03-01', bills: 15_000, subscriptions: 5000 },
    ],
  };
  // Utilities are counted together with bills, so these three charges give “1 Subscription” and “2
  // Bills + Utilities”.
  const active = ['subscription', 'bill', 'utility'].map((service_type) => ({ service_type }));
  const { monthlyBillsSubscriptionsSpending } = viewer;
  const cents = { monthlyBillsSubscriptionsSpending, amountEarned: 12 };
  await renderScreen(
    () => (
      <>
        <MonthlyOverview viewer={viewer as never} active={active as never} />
        <MonthlyOverview viewer={{} as never} active={[]} />
        <MonthlyOverview viewer={cents as never} active={[]} />
      </>
    ),
    { route: Route.Recurring_All },
  );
  for (const text of [
    '1 Subscription',
    '$15.50',
    '2 Bills + Utilities',
    '$90.00',
    '$105.50',
    /spending 26% of your income/,
  ])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // Only the first user sees a percentage. The others earned nothing or 12 cents, which is too
  // little for a comparison.
  expect(screen.getAllByText(/of your income/)).toHaveLength(1);
});

test('the list of recurring charges leaves out inactive ones, but shows how many there are', async () => {
  const charge = (id: string, active: boolean) => ({
    node: { id, custom_name: id, active, service_type: 'bill' },
  });
  const fresh = charge('News', true);
  // This charge is new and has no frequency, so its row offers to set a schedule. The press below
  // has to open the edit sheet with the numeric `_id` and not with `id`.
  Object.assign(fresh.node, { _id: 7, isNew: true });
  const edges = [charge('Rent', true), charge('Phone', true), charge('Gym', false), fresh];
  const { opened } = await renderScreen(() => <SubscriptionList isSubManageV2={false} />, {
    route: Route.Recurring_All,
    api: { ListRecurringSubscriptionsV3: { viewer: { subscriptions: { edges } } } },
  });
  // The button's text ends with the number of inactive charges, which is 1 because of the gym.
  expect(await screen.findByRole('button', { name: /View inactive/ })).toHaveTextContent(/1$/);
  expect(screen.getByText('Phone')).toBeOnTheScreen();
  // Checked after the list has loaded, so the gym is missing because it is filtered out, not
  // because the data has yet to arrive.
  expect(screen.queryByText('Gym')).toBeNull();
  await press('Tap to set schedule');
  await waitFor(() =>
    expect(opened).toEqual([
      { name: Route.AppModal_EditSubscription, params: { subscriptionId: 7 } },
    ]),
  );
});

test('inactive charges are sorted by their end date until the user chooses another order', async () => {
  // Uses the name as the id too, so the names in a list have to differ. The start date is the same
  // for all three, which leaves the end date and the name as what tells them apart.
  const ended = (name: string, end_date: string | null) => ({
    node: { id: name, custom_name: name, active: false, start_date: '2020-01-01', end_date },
  });
  const { opened, service } = await renderScreen(InactiveSubscriptions, {
    route: Route.HomeStack_RecurringInactive,
    api: {
      InactiveSubscriptionsMonitored: {
        viewer: {
          subscriptions: {
            edges: [ended('Radio', null), ended('Gym', '2026-01-05'), ended('Paper', '2026-03-04')],
          },
        },
      },
    },
  });
  await screen.findByText('Inactive since Jan 5, 2026');
  // Reads the names from top to bottom as they appear on the screen. The pattern matches whole
  // texts, so the title and the dates are not picked up.
  const names = () =>
    screen.getAllByText(/^(Gym|Paper|Radio)$/).map(({ props }) => props['children'] as string);
  // The latest end date comes first, and the charge without one goes to the end.
  expect(names()).toEqual(['Paper', 'Gym', 'Radio']);
  // The radio charge has no end date, so its text is only "Inactive". The page's title is
  // "Inactive", too.
  expect(screen.getAllByText('Inactive')).toHaveLength(2);
  await press('Sort by: Inactive date');
  // The choices open as a separate screen, which this test does not render. It takes `onChange`
  // from the route's parameters and calls it as the sheet would.
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Select }]));
  const { onChange } = opened[0]!.params as { onChange: (order: string) => void };
  // `act` lets React finish the state change, so the lines below can read the new order without
  // waiting.
  await act(async () => onChange('alphabetical'));
  screen.getByText('Sort by: Alphabetical');
  expect(names()).toEqual(['Gym', 'Paper', 'Radio']);
  // The filter is part of the request: the screen asks the server for charges that are inactive
  // but still on the user's list.
  expect(service.requests[0]?.variables).toMatchObject({ active: false, visible: true });
});

test('“safe to spend” is the balance of all accounts, including overdrafts, minus upcoming bills', async () => {
  // Balances are in cents, and an overdraft is negative.
  const account = (id: string, displayedBalance: number) => ({ node: { id, displayedBalance } });
  const bill = { subscription: { active: true, nextCharge: { chargeAmount: 30_000 } } };
  await renderScreen(
    () => (
      <SafeToSpend
        billsBeforePayday={[bill as never]}
        checkingAccounts={{ edges: [account('a', 30_000), account('b', -10_000)] } as never}
        onBillsBeforePaydayPress={jest.fn()}
      />
    ),
    { route: Route.Recurring_Upcoming },
  );
  // The accounts hold $300 and -$100, which makes a balance of $200. The bill is $300, so -$100 is
  // left. The result may be negative and is not cut off at zero.
  for (const text of ['$200', '$300', '-$100']) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the expenses screen shows the latest month until the user selects a different month', async () => {
  // Stops the clock on January 10, 2027, since months count from 0. The latest month is therefore
  // still incomplete, and the other one lies in the previous year.
  jest.spyOn(Date, 'now').mockReturnValue(new Date(2027, 0, 10, 9).getTime());
  const { service } = await renderScreen(RecurringExpensesScreen, {
    route: Route.HomeStack_RecurringExpenses,
    api: {
      RecurringExpensesByMonth: {
        viewer: {
          monthlyBillsSubscriptionsSpending: [
            { month: '2026-12-01', bills: 4000, subscriptions: 1550 },
            { month: '2027-01-01', bills: 9000, subscriptions: 999 },
          ],
        },
      },
      RecurringExpensesOfMonth: { viewer: { subscriptionCalendarItems: [] } },
    },
  });
  // January adds up to 9000 + 999 = 9999 cents, and December to 4000 + 1550 = 5550. Both totals
  // come from the overview by month, so the second one appears without waiting for another answer.
  expect(await screen.findByTestId('expenses_total')).toHaveTextContent('$99.99');
  screen.getByText('Charged in January');
  await fireEvent.press(screen.getByRole('button', { name: /^Dec/ }));
  expect(screen.getByTestId('expenses_total')).toHaveTextContent('$55.50');
  // The year is added because December belongs to a year other than the current one. January is
  // shown without it.
  screen.getByText('Charged in December 2026');
  await screen.findByText('No subscriptions or bills were charged in December.');
  // The range of the current month ends today, on the 10th, while a past month runs to its last
  // day. Each selected month leads to one request.
  expect(service.requestsOf('RecurringExpensesOfMonth').map(({ variables }) => variables)).toEqual([
    { startDate: '2027-01-01', endDate: '2027-01-10' },
    { startDate: '2026-12-01', endDate: '2026-12-31' },
  ]);
});

test('the upcoming tab shows the new date if the app stayed open overnight', async () => {
  // Starts at 10 p.m. on February 7. The clock stays there until the test moves it.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 1, 7, 22).getTime());
  await showUpcomingWithoutBank(1);
  expect(await screen.findByLabelText(/^Today, .*7/)).toBeTruthy();

  // Leaves the app, moves the clock to the next morning and returns. The screen is not rendered
  // anew by the test, so the new date has to come from the change of the app's state.
  await act(() => setAppState('background'));
  clock.mockReturnValue(new Date(2026, 1, 8, 7).getTime());
  await act(() => setAppState('active'));
  expect(screen.getByLabelText(/^Today, .*8/)).toBeTruthy();
});

/**
 * Waits until the text is on the screen and then presses it, so it also works for parts that
 * depend on an answer. It fails if the text is missing or appears more than once.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
/**
 * Builds the error for a request that the server turns down. The name sets it apart from an
 * ordinary `Error`. Several screens show its message to the user, which is what their tests look
 * for.
 */
const refusal = (message: string) => Object.assign(new Error(message), { name: 'REFUSED' });

test('if adding a bill fails, saving it again sends the same request', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const [onRequestClose, onCreateManualBill] = [jest.fn(), jest.fn()];
  // A group of transactions with the same name, as the step before this form delivers it. The
  // refund has a negative amount.
  const group = (normalized_name: string, amount: number) =>
    ({ normalized_name, amount, count: 2 }) as never;
  // `withHeader` displays the buttons that the form places in the header, so the test can press
  // “Save” like a user.
  const { opened, service } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <ManualBillForm
        routeParams={{
          service: { id: 'service_2', _id: 2, name: 'Gym' } as never,
          selectedTransactions: [group('REFUND', -500), group('GYM INC', 4550)],
        }}
        assignToTransaction="transaction_3"
        onRequestClose={onRequestClose}
        onCreateManualBill={onCreateManualBill}
        setNavigationOptions={setNavigationOptions}
      />
    )),
    { route: Route.ManualBill_Form },
  );
  // The form starts with the name of the service. A name that consists of spaces has to count as
  // missing.
  await fireEvent.changeText(screen.getByDisplayValue('Gym'), ' ');
  await press('Save');
  // The name and the date are missing.
  await waitFor(() => expect(screen.getAllByText('Required')).toHaveLength(2));
  // The form stops invalid input itself, so nothing may have been sent by now.
  expect(service.requests).toEqual([]);

  await fireEvent.changeText(screen.getByDisplayValue(' '), ' My gym ');
  await press('Next bill due');
  // A bill can be due today at the earliest, so the calendar must not offer days before that.
  const minDate = DateTime.now().toISODate();
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: Route.AppModal_Calendar, params: { minDate } }]),
  );
  // `pop` takes the calendar off the list of opened screens. The check after the failed save then
  // finds the error message as the only entry.
  const { onChange } = opened.pop()!.params as { onChange: (day: string) => void };
  await act(async () => onChange('2099-03-31'));
  await press('Save');
  // The title has the name without the spaces typed around it, just as it is sent to the server.
  const failure = { params: { title: 'Could not add My gym' } };
  await waitFor(() => expect(opened).toMatchObject([failure]));
  expect(onRequestClose).not.toHaveBeenCalled();

  const bill = { __typename: 'Subscription', id: 'subscription_9' };
  service.answer({ AddManualSubscription: { addManualSubscription: { subscription: bill } } });
  await press('Save');
  await waitFor(() => expect(show).toHaveBeenCalled());
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(onCreateManualBill).toHaveBeenCalledWith(expect.objectContaining(bill));
  const [first, second] = service.requestsOf('AddManualSubscription');
  // The requests are equal in all their variables, including `clientMutationId`. Creating that id
  // anew for each attempt would break this.
  expect(second).toEqual(first);
  // The amount of 4550 comes from “GYM INC”. The refund does not set the amount, although its name
  // is sent with the other. The transaction from which the user started is attached by its id.
  expect(first?.variables.input).toEqual({
    clientMutationId: expect.any(String),
    service_id: 2,
    service_name: 'My gym',
    amount: 4550,
    frequency: 12,
    next_expected_date: '2099-03-31',
    transactionNames: ['REFUND', 'GYM INC'],
    transactionNodeIds: ['transaction_3'],
  });
});

test('a new bill can be added with the past transactions that the user selects, or with none', async () => {
  const navigateToManualBillForm = jest.fn();
  const group = (normalized_name: string, count: number) => ({
    normalized_name,
    count,
    amount: 4550,
  });
  const { opened } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <AttachBillTransactions
        routeParams={{ service: { name: 'Gym' }, promptOnSkip: true }}
        navigateToManualBillForm={navigateToManualBillForm}
        setNavigationOptions={setNavigationOptions}
      />
    )),
    {
      route: Route.ManualBill_AttachTransactions,
      api: {
        // Answers according to the search text: “yoga” finds one group, and any other text finds
        // the three gym groups.
        AttachBillSearch: ({ query }) => ({
          viewer: {
            transactionsWithoutSubscriptions:
              query === 'yoga'
                ? [group('YOGA', 1)]
                : [
                    group('GYM INC', 3),
                    group('GYMNAST', 2),
                    { ...group('GYM SHOES', 1), amount: 8995 },
                  ],
          },
        }),
      },
    },
  );
  // Because of `promptOnSkip`, skipping asks for confirmation first. It then leads to the form
  // without transactions, which is the empty list at the start of `chosen`.
  await press('Skip');
  await answerAlert(opened, 'Continue without transactions');
  await fireEvent.changeText(screen.getByPlaceholderText('Search my transactions'), 'gym');
  await press('GYM INC');
  await press('GYMNAST');
  for (const text of ['3 Transactions', '2 Transactions', '$89.95']) screen.getByText(text);
  // A group of several transactions shows no amount, because their amounts may differ.
  expect(screen.queryByText('$45.50')).toBeNull();
  // The button counts transactions and not groups. Three and two make 5, deselecting “GYM INC”
  // leaves 2, and the single one from “YOGA” brings the number to 3.
  await screen.findByText('Continue (5)');
  await press('GYM INC');
  await screen.findByText('Continue (2)');
  // The new results no longer contain “GYMNAST”. Its selection has to survive the search all the
  // same.
  await fireEvent.changeText(screen.getByPlaceholderText('Search my transactions'), 'yoga');
  await press('YOGA');
  await press('Continue (3)');
  const chosen = navigateToManualBillForm.mock.calls.map(([{ selectedTransactions }]) =>
    selectedTransactions.map(({ normalized_name }: { normalized_name: string }) => normalized_name),
  );
  // The selected groups are passed on in the order in which they were chosen, without the one that
  // was deselected.
  expect(chosen).toEqual([[], ['GYMNAST', 'YOGA']]);
});

// A row holds the status of the cancellation, the button to press, the operation it starts and the
// expected input. The last two rows share an operation and differ in the choice they send.
test.each([
  [
    'needs_more_info',
    'Stop Cancellation',
    'RequestCancelAbort',
    { subscriptionId: 'subscription_7' },
  ],
  [
    'billed_after_confirmed',
    'Yes, cancel',
    'SubmitBilledAfterConfirmedOption',
    { subscriptionId: 'subscription_7', choice: 'recancel' },
  ],
  [
    'billed_after_confirmed',
    'No, I resubscribed',
    'SubmitBilledAfterConfirmedOption',
    { subscriptionId: 'subscription_7', choice: 'resubscribe' },
  ],
])(
  'for a cancellation with the status %s, "%s" shows an error message if it fails',
  async (status, label, name, input) => {
    const ticket = { id: 'ticket', status, canAbort: true };
    const charge = { id: 'subscription_7', custom_name: 'Gym', cancellationTicket: ticket };
    const { opened, service } = await renderScreen(
      () => <UpcomingTabSubscriptionFooter subscription={charge as never} />,
      { route: Route.Recurring_Upcoming, api: { [name]: refusal('Not now') } },
    );
    await press(label);
    // Stopping a cancellation asks for confirmation first. The other two answers are sent straight
    // away.
    if (status === 'needs_more_info') await answerAlert(opened, 'Yes, stop Cancellation');
    await waitFor(() => expect(opened.at(-1)).toMatchObject({ params: { message: 'Not now' } }));
    // One request is expected per press. A failure leads to a message and not to a silent second
    // attempt.
    expect(service.requestsOf(name).map(({ variables }) => variables.input)).toEqual([input]);
  },
);

test('pressing “Yes” twice runs a confirmed action only once', async () => {
  // The action fails, so the test can also check the message for that case.
  const action = jest.fn().mockRejectedValue(new Error('Down'));
  // Nothing needs to be on the screen. Rendering is only needed to record the alerts that open.
  const { opened } = await renderScreen(() => null, { route: Route.Recurring_Upcoming });
  promptForAction({ title: 'Paid?', message: '', errorMessage: 'Still unpaid', action });
  const { buttons } = await answerAlert(opened, 'Yes');
  // Calls the handler of the same button again, as a quick second tap would before the alert has
  // gone.
  await act(async () => buttons?.[0]?.onPress?.());
  // Two alerts are expected, the question and the error. The second shows the given
  // `errorMessage`, and the text “Down” of the thrown error does not appear there.
  await waitFor(() => expect(opened).toMatchObject([{}, { params: { message: 'Still unpaid' } }]));
  expect(action).toHaveBeenCalledTimes(1);
});

test('“Mark as paid” applies only to the selected date of a charge, and is hidden if that date is paid', async () => {
  const gym = {
    id: 'subscription_7',
    custom_name: 'Gym',
    active: true,
    manual: true,
    colors: {},
    cancellationTicket: null,
    bundledSubscriptionType: null,
  };
  // Renders the sheet for one fixed date, so the payment status is all that differs between the
  // two rounds. The server refuses to mark the charge as paid.
  const show = (paymentStatus: string | null) =>
    renderScreen(
      () => (
        <SubscriptionActionsSheet
          subscription={gym as never}
          chargeDate="2027-02-28"
          paymentStatus={paymentStatus}
          conversionScreen=""
          onRequestClose={jest.fn()}
        />
      ),
      { route: Route.AppModal_SubscriptionActions, api: { MarkSubscriptionPaid: refusal('No') } },
    );
  const { unmount } = await show('paid');
  // “History” proves that the sheet has rendered its actions, so the missing “Mark as paid” is not
  // due to an empty screen.
  screen.getByText('History');
  expect(screen.queryByText('Mark as paid')).toBeNull();
  // Removes the first sheet before the second is rendered, so the texts of the two cannot be mixed
  // up.
  await unmount();
  const { opened, service } = await show(null);
  await press('Mark as paid');
  await answerAlert(opened, 'Yes, it’s paid');
  // The message is the app's own and names the charge. The server's answer “No” is not shown.
  await waitFor(() =>
    expect(opened.at(-1)).toMatchObject({
      params: { message: 'We couldn’t mark Gym as paid. Please try again.' },
    }),
  );
  // The date passed to the sheet is sent unchanged, so the server learns which payment of the
  // charge is meant.
  expect(service.requestsOf('MarkSubscriptionPaid')[0]?.variables.input).toEqual({
    subscriptionId: 'subscription_7',
    chargeDate: '2027-02-28',
  });
});

test('questions about rent payments appear one after another until the user has answered them all', async () => {
  const onRequestClose = jest.fn();
  // All charges have the same amount and next date. Only “Garage” has a payment behind it, so its
  // row has to show that payment, while the others fall back to the expected bill.
  const inquiry = (id: string, names: string[]) => ({
    __typename: 'RentInquiry',
    id,
    details: {
      subscriptions: names.map((custom_name) => ({
        id: `subscription_${custom_name}`,
        custom_name,
        colors: {},
        amount: 90_050,
        lastTransaction: custom_name === 'Garage' ? { amount: 12_345, date: '2027-02-01' } : null,
        expected_next_bill_date: '2027-03-01',
      })),
    },
  });
  // The second entry has a type that the app does not handle. It stands between the others to show
  // that it is skipped and does not end the sequence.
  const userInquiries = [
    inquiry('a', ['Flat', 'Garage']),
    { __typename: 'NewerInquiry', id: 'b' },
    inquiry('c', ['Loft']),
    inquiry('d', ['Cabin']),
  ];
  const { opened, service } = await renderScreen(
    () => (
      <UserInquiryModal
        userInquiries={{ userInquiries } as never}
        onRequestClose={onRequestClose}
      />
    ),
    { route: Route.AppModal_UserInquiry, api: { SubmitInquiryResponse: refusal('Not now') } },
  );
  for (const text of ['Paid Feb 1', '$123.45', 'Due Mar 1', '$900.50']) screen.getByText(text);
  await press('Garage');
  await press('Submit');
  await waitFor(() => expect(opened).toMatchObject([{ params: { message: 'Not now' } }]));
  service.answer({ SubmitInquiryResponse: { submitInquiryResponse: {} } });
  // “Garage” is not pressed again after the failure. The second attempt works because the form has
  // kept the selection.
  await press('Submit');
  await screen.findByText('Loft');
  // Two questions are still open at this point, so the modal has to stay.
  expect(onRequestClose).not.toHaveBeenCalled();
  await press('None of these');
  await press('Submit');
  // “None of these” was selected for the question before. This one starts without a selection and
  // needs a press of its own.
  await press('Cabin');
  await press('Submit');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  const sent = service.requestsOf('SubmitInquiryResponse').map(({ variables }) => variables.input);
  // Leaves out the first request, which was refused. The answer “None of these” appears as an
  // empty list.
  expect(sent.slice(1)).toEqual([
    { inquiryId: 'a', subscriptionIds: ['subscription_Garage'] },
    { inquiryId: 'c', subscriptionIds: [] },
    { inquiryId: 'd', subscriptionIds: ['subscription_Cabin'] },
  ]);
});

// A row holds the service linked to the trial and the name fields expected in the request. With a
// service, its name and number are sent. Without one, the trial's own name is sent and the number
// is left out.
test.each([
  [
    { _id: 2, id: 'service_2', name: 'Streamly' },
    { service_name: 'Streamly', service_id: 2 },
  ],
  [null, { service_name: 'Films' }],
])(
  'if a changed free trial cannot be saved, the form stays open and shows the reason (case %#)',
  async (merchant, named) => {
    const show = jest.spyOn(Toast, 'show').mockImplementation();
    const onRequestClose = jest.fn();
    const subscription = {
      id: 'subscription_7',
      custom_name: 'Films',
      trial_end_date: '2099-03-31',
      frequency: 1,
      amount: 1549,
      service: merchant,
    };
    const { service } = await renderScreen(
      withHeader((setNavigationOptions) => (
        <EditFreeTrialForm
          subscriptionId="subscription_7"
          onRequestClose={onRequestClose}
          setNavigationOptions={setNavigationOptions}
        />
      )),
      {
        route: Route.AppModal_EditFreeTrial,
        api: { EditTrialForm: { viewer: { subscription } }, EditTrial: refusal('Too late') },
      },
    );
    // The stored 1549 cents appear as $15.49. The typed $12.99 has to arrive at the server as
    // 1299.
    await fireEvent.changeText(await screen.findByDisplayValue('$15.49'), '$12.99');
    await press('Save');
    // The reason appears in the form itself, next to the user's input, which stays for the next
    // attempt.
    await screen.findByText('Too late');
    expect(onRequestClose).not.toHaveBeenCalled();
    service.answer({ EditTrial: { editTrial: {} } });
    await press('Save');
    await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
    // A successful save also removes the message of the failed one.
    expect(screen.queryByText('Too late')).toBeNull();
    // Both attempts together lead to a single toast, so the failure did not show one.
    expect(show).toHaveBeenCalledTimes(1);
    // Index 1 is the second attempt, which was accepted. The end of the trial is sent as the
    // reminder date, and the unchanged frequency goes along with the new amount.
    expect(service.requestsOf('EditTrial')[1]?.variables.input).toEqual({
      id: 'subscription_7',
      ...named,
      amount: 1299,
      frequency: 1,
      reminder_date: '2099-03-31',
    });
  },
);

test('a new free trial is saved with the typed name or the selected service', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const onRequestClose = jest.fn();
  const found = { node: { id: 'service_2', _id: 2, name: 'Streamly' } };
  const { opened, service } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <AddFreeTrialForm {...{ onRequestClose, setNavigationOptions }} />
    )),
    {
      route: Route.AppModal_AddFreeTrial,
      api: {
        ServiceSearchResultsV2: { viewer: { allServices: { edges: [found] } } },
        AddTrial: refusal('Too many trials'),
      },
    },
  );
  // The form is still empty, so this press shows the two errors and sends nothing. The list of
  // requests at the end confirms that.
  await press('Save');
  await screen.findByText('Please select a bill');
  expect(screen.getByText('Required')).toBeTruthy();
  await press('Bill Date');
  // Tomorrow is the first day that can be selected. A trial cannot be set to end today.
  const minDate = DateTime.now().plus({ days: 1 }).toISODate();
  await waitFor(() =>
    expect(opened).toMatchObject([{ name: Route.AppModal_Calendar, params: { minDate } }]),
  );
  const type = (name: string) =>
    fireEvent.changeText(screen.getByPlaceholderText('Service name (ex. Netflix)'), name);
  await type('Stream');
  // Typing a name clears the error at once, without another attempt to save.
  expect(screen.queryByText('Please select a bill')).toBeNull();
  await fireEvent.changeText(screen.getByPlaceholderText('$0'), '$15.49');
  // “Streamly” has been found but not selected, so the trial is saved under the typed text
  // “Stream” and without a service number.
  await press('Save');
  await screen.findByText('Too many trials');
  // The button to detach belongs to a selected service, so it must be missing while the name is
  // merely typed.
  expect(screen.queryByText('Detach from service')).toBeNull();
  await press('Streamly');
  screen.getByText('Detach from service');
  // Typing another name removes the selected service.
  await type('Streamland');
  expect(screen.queryByText('Detach from service')).toBeNull();
  await press('Streamly');
  service.answer({ AddTrial: { addTrial: {} } });
  await press('Save');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(show).toHaveBeenCalledTimes(1);
  // The date and the schedule were not changed, so these are the form's defaults: one month from
  // today, and monthly.
  const input = {
    amount: 1549,
    frequency: 12,
    reminder_date: DateTime.now().plus({ months: 1 }).toISODate(),
    clientMutationId: expect.any(String),
  };
  // The two requests differ in the name and in `service_id`, which is there only for the selected
  // service.
  expect(service.requestsOf('AddTrial').map(({ variables }) => variables.input)).toEqual([
    { ...input, service_name: 'Stream' },
    { ...input, service_name: 'Streamly', service_id: 2 },
  ]);
});

// Without a liability preference, the amount, the schedule and the dates are sent. With one, the
// request leaves these four fields out.
test.each([
  [
    null,
    { amount: 90_050, frequency: 4, next_expected_date: '2099-04-01', start_date: '2024-01-31' },
  ],
  [{ paymentType: 'FULL_BALANCE' }, {}],
])(
  'changes to a charge are saved even if its new category is rejected (case %#)',
  async (liabilityPreference, fields) => {
    const onClose = jest.fn();
    // The charge's own amount is 1, while its next charge is 90,050. The request expected above
    // holds the second, so the form works with the next charge.
    const charge = {
      id: 'subscription_7',
      custom_name: 'Rent',
      service_type: 'bill',
      active: true,
      isIncome: false,
      amount: 1,
      frequency: 4,
      nextCharge: { chargeAmount: 90_050, chargeDate: '2099-04-01' },
      start_date: '2024-01-31',
      service: { _id: 2, id: 'service_2', name: 'Landlord' },
      transactionCategory: { id: 'category_1' },
      liabilityPreference,
    };
    const categories = [
      { id: 'category_1', label: 'Bills' },
      { id: 'category_2', label: 'Housing' },
    ];
    const { opened, service } = await renderScreen(
      withHeader((setNavigationOptions) => (
        <EditSubscriptionForm
          subscription={charge as never}
          onClose={onClose}
          setNavigationOptions={setNavigationOptions}
        />
      )),
      {
        route: Route.AppModal_EditSubscription,
        api: {
          CategoryInput: { viewer: { transactionCategories: categories } },
          UpdateSubscription: { updateSubscription: {} },
          SetSubscriptionTransactionCategory: refusal('Not now'),
        },
      },
    );
    await press('Bills');
    await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Select }]));
    // Selects the category through the parameters of the opened sheet. `pop` removes the sheet, so
    // the error message is later the only entry.
    const { onChange } = opened.pop()!.params as { onChange: (id: string) => void };
    await act(async () => onChange('category_2'));
    await press('Save');
    await waitFor(() =>
      expect(opened).toMatchObject([{ params: { title: 'Could not change category for Rent' } }]),
    );
    // The charge itself was saved, so the form closes even though the separate request for the
    // category failed. That failure is reported in a message of its own.
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(service.requestsOf('UpdateSubscription')[0]?.variables.input).toEqual({
      id: 'subscription_7',
      service_id: 2,
      service_name: 'Rent',
      service_type: 'bill',
      ...fields,
    });
  },
);

test('after a failure, "Continue" repeats only the failed requests for card alerts', async () => {
  // The refused requests are expected here, so their errors are kept out of the test's output.
  jest.spyOn(logger, 'error').mockImplementation();
  const navigateToCardDetails = jest.fn();
  const accepted = {};
  const { opened, service } = await renderScreen(
    () => <EnableAlertsScreen navigateToCardDetails={navigateToCardDetails} />,
    {
      route: Route.CreditCardsEnrollment_EnableAlerts,
      api: {
        EnableCreditCardExperience: { enableCreditCardExperience: accepted },
        EnrollInLiabilityEntitlement: refusal('No cards today'),
        // The same operation runs once per medium. Refusing just the email shows whether the app
        // remembers each of the two separately.
        UpdateIndividualNotificationPreference: ({ input }) =>
          (input as { medium: string }).medium === 'email'
            ? refusal('Not now')
            : { updateIndividualNotificationPreference: accepted },
      },
    },
  );
  // The first attempt starts when the screen opens, without a press. `pop` removes its message, so
  // the next one stands alone.
  await waitFor(() =>
    expect(opened.pop()).toMatchObject({ params: { message: 'No cards today' } }),
  );
  service.answer({
    EnrollInLiabilityEntitlement: { enrollInLiabilityEntitlement: accepted },
  });
  await press('Continue');
  // Enrollment succeeds this time, so the process gets as far as the notifications and stops at
  // the email.
  await waitFor(() => expect(opened).toMatchObject([{ params: { message: 'Not now' } }]));
  expect(navigateToCardDetails).not.toHaveBeenCalled();
  service.answer({
    UpdateIndividualNotificationPreference: { updateIndividualNotificationPreference: accepted },
  });
  await press('Continue');
  await waitFor(() => expect(navigateToCardDetails).toHaveBeenCalledTimes(1));
  // What has succeeded is not sent again. Enabling took one request, and enrollment took two
  // because of its failure. Push was sent once and email twice, which is the order checked below.
  expect(service.requestsOf('EnableCreditCardExperience')).toHaveLength(1);
  expect(service.requestsOf('EnrollInLiabilityEntitlement')).toHaveLength(2);
  const asked = service.requestsOf('UpdateIndividualNotificationPreference');
  expect(asked.map(({ variables }) => variables.input)).toMatchObject(
    ['push', 'email', 'email'].map((medium) => ({ enabled: true, medium })),
  );
});

test('a transaction can be assigned to an active or an inactive charge', async () => {
  const onSelect = jest.fn();
  const charge = (custom_name: string, active: boolean, frequency: number | null) => ({
    node: { id: custom_name, custom_name, active, frequency },
  });
  // The inactive charge comes first in the data but has to appear last on the screen, so the
  // grouping does not simply follow the server's order.
  const edges = [charge('Paper', false, null), charge('Gym', true, 12), charge('Phone', true, 1)];
  await renderScreen(
    () => <SubscriptionsList onSelect={onSelect} mutatingSubscriptionId="Phone" />,
    {
      route: Route.AppModal_AssignTransactionToSubscription,
      api: { SubscriptionsList: { viewer: { subscriptions: { edges } } } },
    },
  );
  await screen.findByText('Gym');
  // The pattern matches texts of at least two characters, so single letters are left out of the
  // comparison.
  const texts = screen.getAllByText(/../).map(({ props }) => props.children as string);
  // “Phone” has no “Assign” because it is the charge being assigned at the moment. “Paper” has no
  // schedule between its name and the button because its frequency is null.
  expect(texts.join()).toMatch(
    /^Active Services,Gym,Monthly,Assign,Phone,Annual,Inactive Services,Paper,Assign/,
  );
  await press('Paper');
  expect(onSelect.mock.calls).toMatchObject([[{ id: 'Paper' }]]);
});

test('a link to the calendar opens it once, on top of the recurring tab', async () => {
  const dispatch = jest.fn();
  // Fills the references to the navigators with simple objects, so the tab finds something to send
  // its navigation to and `dispatch` records it.
  Object.assign(navigationRefs.homeOrOnboarding, { current: {} });
  Object.assign(navigationRefs.root, { current: { dispatch } });
  await renderScreen(RecurringTab, {
    route: Route.Home_Recurring,
    params: { openCalendarOnMount: true },
    api: { UpcomingSubscriptionsMonitored: { viewer: {} }, StreakBadge: { viewer: {} } },
  });
  // The exact number matters: opening the calendar again on a later render would put a second one
  // on top.
  await waitFor(() => expect(dispatch).toHaveBeenCalledTimes(1));
  expect(dispatch.mock.calls[0]?.[0].payload).toMatchObject({
    name: Route.HomeStack_RecurringCalendar,
  });
  // The references belong to a shared module and are not mocks, so `restoreAllMocks` does not
  // reset them. Left in place, they would affect the tests that follow.
  for (const ref of [navigationRefs.homeOrOnboarding, navigationRefs.root]) ref.current = null;
});

test('a charge’s page shows its next date, its end date and where to manage it', async () => {
  // Dates relative to today keep “yesterday”, “today” and “tomorrow” correct on any day.
  const inDays = (days: number) => DateTime.now().plus({ days }).toISODate();
  const bill = { chargeAmount: 4567, chargeAmountFluctuates: false };
  const store = { type: 'bundled', cancel_url: 'https://store.example/' };
  await renderScreen(
    () => (
      <>
        <NextBillDateRow {...bill} nextBillDate={inDays(-1)} />
        <NextBillDateRow {...bill} nextBillDate={inDays(0)} />
        <NextBillDateRow {...bill} nextBillDate={inDays(1)} chargeAmountFluctuates />
        <NextBillDateRow {...bill} nextBillDate={inDays(5)} chargeAmount={null} />
        <InactiveDetailRow transactions={{ edges: [] }} />
        <InactiveDetailRow
          transactions={{
            edges: ['2020-03-05', '2019-12-31'].map((date) => ({ node: { date } })),
          }}
        />
        <ManageBundleButton service={{ ...store, cancel_url: null } as never} />
        <ManageBundleButton service={{ ...store, type: 'subscription' } as never} />
        <ManageBundleButton service={store as never} />
        <PairedCreditCardAccount
          account={
            {
              available_balance: 250_000,
              liabilityDetails: { minimumPaymentAmountCents: 0, aprs: [] },
            } as never
          }
        />
      </>
    ),
    { route: Route.HomeStack_Subscription },
  );
  // A fluctuating amount gets a “~”, and a missing amount leaves just the number of days. The end
  // date is that of the newest transaction, March 5, 2020, and not December 31, 2019.
  for (const text of [
    'Expected yesterday for $45.67',
    'Expected today for $45.67',
    'Coming up tomorrow for ~$45.67',
    'Coming up in 5 days',
    'Inactive since March 5, 2020',
  ])
    screen.getByText(text);
  // The row without transactions has no date to show and stays out of sight, so one text is left.
  expect(screen.getAllByText(/^Inactive/)).toHaveLength(1);
  const figures = screen.getAllByText(/^(Available|Min Due|\$[\d,.]+)$/);
  // The credit card account is rendered last, so the last four figures belong to it. A minimum of
  // 0 is a real value and is shown as “$0” instead of being left out.
  expect(figures.slice(-4).map(({ children }) => children[0])).toEqual([
    'Available',
    '$2,500.00',
    'Min Due',
    '$0',
  ]);
  // `press` accepts only a single match. The first two buttons, one without a link and one of
  // another type, therefore must not appear.
  await press('Manage Subscriptions');
  await waitFor(() => expect(externalLinks.calls.at(-1)?.args[0]).toBe('https://store.example/'));
});

test('credit card enrollment ends with a message if the new cards have no payments yet', async () => {
  const closeModal = jest.fn();
  // The answer has a viewer without any accounts, so there are no payments that the screen could
  // confirm.
  await renderScreen(() => <ConfirmationScreen closeModal={closeModal} />, {
    route: Route.CreditCardsEnrollment_Confirmation,
    api: { LiabilityAccountSubscriptions: { viewer: {} } },
  });
  await screen.findByText("We're setting up your credit cards");
  // The modal closes without a press, since there is nothing left for the user to do on this
  // screen.
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('the order that the user chose for the list of charges applies until a link requests a different one', async () => {
  // The `sort` property plays the part of the order that a link requests, and `rerender` changes
  // it.
  const { result, rerender } = await renderHook(
    ({ sort }: { sort: string | undefined }) => useSortKey(sort),
    { initialProps: { sort: 'amount' as string | undefined } },
  );
  expect(result.current[0]).toBe('amount');
  await act(async () => result.current[1]('type'));
  // The link's request goes away. That alone must not undo the user's choice.
  await rerender({ sort: undefined });
  expect(result.current[0]).toBe('type');
  // This is the same order as at the start, but it counts as a new request because there was none
  // in between. It therefore replaces the user's choice.
  await rerender({ sort: 'amount' });
  expect(result.current[0]).toBe('amount');
});

test('the calendar shows the title, the charges and the totals of the selected month', async () => {
  // Sets the date to November 10, 2027. With `advanceTimers`, the fake clock keeps running by
  // itself, so the queries that wait for something can still finish.
  jest.useFakeTimers({ now: new Date(2027, 10, 10, 12), advanceTimers: true });
  const setOptions = jest.fn();
  // A negative amount makes the charge income. Only “Power” is an estimate, which is enough to
  // mark the total of its group.
  const charge = (name: string, day: string, chargeAmount: number, service_type: string) => ({
    id: name,
    chargeDate: `2027-11-${day}`,
    chargeAmount,
    chargeAmountIsEstimate: name === 'Power',
    subscription: { id: name, custom_name: name, service_type, isIncome: chargeAmount < 0 },
  });
  const subscriptionCalendarItems = [
    charge('Gym', '05', 3000, 'subscription'),
    charge('Rent', '12', 90_000, 'bill'),
    charge('Power', '12', 4500, 'utility'),
    charge('Job', '12', -250_000, 'payroll'),
  ];
  const { opened, service } = await renderScreen(
    withHeader((setHeader) => (
      <RecurringCalendar
        setNavigationOptions={(options) => {
          // Passes the options to the spy, for checking the title, and to the rendered header.
          setOptions(options);
          setHeader(options);
        }}
      />
    )),
    {
      route: Route.HomeStack_RecurringCalendar,
      api: {
        // Only November has charges, so any other month has to appear empty.
        RecurringCalendarMonitored: ({ startDate }) => ({
          viewer: {
            subscriptionCalendarItems: startDate === '2027-11-01' ? subscriptionCalendarItems : [],
          },
        }),
      },
    },
  );
  // The label for screen readers names the bills of the day, while the paycheck appears as
  // “payday” and not by its name.
  const day = /^Friday, November 12, payday, due: Rent, Power$/;
  await fireEvent.press(await screen.findByLabelText(day));
  await waitFor(() => expect(opened).toHaveLength(1));
  const { calendarItems, ...opening } = opened[0]!.params as { calendarItems: { id: string }[] };
  // The sheet gets all three items of the day, the income included. The total beside it covers
  // only the bills: 90,000 + 4500 = 94,500 cents.
  expect(calendarItems.map(({ id }) => id)).toEqual(['Rent', 'Power', 'Job']);
  expect(opening).toMatchObject({ date: '2027-11-12', totalBillAmount: 94_500, isPayday: true });
  // “+1” stands for the second bill of the day, as a day has room for one. The “~” is there
  // because the total of $945 includes the estimate for “Power”.
  for (const text of ['+1', '$2.5k', '2 Bills & Utilities', '~ $945', '1 Subscription'])
    screen.getByText(text);
  const titles = ['November'];
  // The year is added only if it differs from the current one, so December goes without it and
  // January 2028 has it.
  for (const title of ['December', 'January 2028']) {
    await fireEvent.press(screen.getByLabelText('Next Month'));
    titles.push(title);
    expect(setOptions.mock.lastCall?.[0].headerTitle).toBe(title);
  }
  // The request covers the whole month that is shown, from its first to its last day.
  expect(service.requests.at(-1)?.variables).toEqual({
    startDate: '2028-01-01',
    endDate: '2028-01-31',
  });
  // Waits until a day of the new month is on the screen before it checks that November's totals
  // are gone.
  await screen.findByText('15');
  expect(screen.queryByText('1 Subscription')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Previous Month'));
  expect(setOptions.mock.lastCall?.[0].headerTitle).toBe('December');
  // `restoreAllMocks` does not bring back the real clock, so the test has to do it for those that
  // follow.
  jest.useRealTimers();
});

test('deleting a charge closes its page, but making it inactive does not', async () => {
  const detail = (subscriptionId: string) => ({
    name: Route.AppModal_Subscription,
    params: { subscriptionId },
  });
  // The page of the gym lies below that of the piano. Deleting the gym has to take out the page in
  // the middle and keep the one on top.
  const routes = [{ name: 'AppModal_Main' }, detail('gym'), detail('piano')];
  const charge = { id: 'gym', custom_name: 'Gym', service_type: 'subscription', active: true };
  // Runs the same steps for both answers. `left` lists the pages that remain, and null means that
  // the pages are not changed at all.
  for (const [answer, left] of [
    ['Move to inactive', null],
    ['Delete this subscription', [routes[0], routes[2]]],
  ] as const) {
    const view = await renderScreen(
      () => <SubscriptionRemovalModal subscription={charge as never} />,
      {
        route: Route.AppModal_SubscriptionRemovalOptions,
        api: {
          UserCancelled: { userCancelled: {} },
          DeleteSubscription: { deleteSubscription: {} },
        },
      },
    );
    const dispatch = jest.fn();
    // Gives the code a navigator with the three pages above and records what is sent to it.
    navigationRefs.appModal.current = { getState: () => ({ routes }), dispatch } as never;
    const show = jest.spyOn(Toast, 'show').mockImplementation();
    await press(answer);
    await waitFor(() => expect(show).toHaveBeenCalled());
    // Picks out the actions that replace the list of pages, so any other navigation does not
    // disturb the comparison.
    const resets = dispatch.mock.calls.flatMap(([{ type, payload }]) =>
      type === 'RESET' ? [payload.routes] : [],
    );
    expect(resets).toEqual(left ? [left] : []);
    // Forgets the first toast. Otherwise, the wait in the second round would end at once, before
    // anything has been deleted.
    show.mockClear();
    await view.unmount();
  }
});

test('income and inactive charges can be deleted, but do not offer “Move to inactive”', async () => {
  const charge = { id: 'job', custom_name: 'Job', service_type: 'income' };
  // The first charge is active but income, and the second is inactive. Each has one reason for not
  // being made inactive.
  await renderScreen(
    () => (
      <>
        <SubscriptionRemovalModal
          subscription={{ ...charge, active: true, isIncome: true } as never}
        />
        <SubscriptionRemovalModal
          subscription={{ ...charge, active: false, isIncome: false } as never}
        />
      </>
    ),
    { route: Route.AppModal_SubscriptionRemovalOptions },
  );
  // Both dialogs have to be on the screen, which also gives the following check its meaning.
  expect(screen.getAllByText('Delete this subscription')).toHaveLength(2);
  expect(screen.queryByText('Move to inactive')).toBeNull();
});

// The second row has no answers, so nothing is pressed and the sheet is just taken away.
test.each([
  ['answers the survey about the offer', ['Other', 'I am not interested right now']],
  ['closes the survey about the offer without an answer', []],
])('an offer is dismissed when the user %s', async (_, answers) => {
  const onRequestClose = jest.fn();
  const { service, unmount } = await renderScreen(
    () => (
      <SubscriptionOfferSurveySheet
        serviceOfferId="offer"
        subscriptionId={7}
        serviceName="Cable"
        offerName="Lower"
        onRequestClose={onRequestClose}
      />
    ),
    { route: Route.AppModal_SubscriptionOfferSurvey, api: { DismissOffer: { dismissOffer: {} } } },
  );
  for (const answer of answers) await press(answer);
  // Two presses answer the survey and close it once. Without an answer, the count is 0, which
  // `Math.min` derives from the length of the list.
  expect(onRequestClose).toHaveBeenCalledTimes(Math.min(1, answers.length));
  // Even after an answer, nothing is sent while the sheet is still mounted.
  expect(service.requests).toEqual([]);
  // Unmounting triggers the request. The offer is therefore dismissed once, however the user
  // leaves the sheet.
  await unmount();
  await waitFor(() => expect(service.requests).toHaveLength(1));
  expect(service.requests[0]?.variables['input']).toMatchObject({
    serviceOfferId: 'offer',
    subscriptionId: 7,
  });
});

test('a calendar day adds up its income and its charges separately', async () => {
  // Without a time of day, the date stands for the whole day, just like the dates of the items.
  const today = DateTime.now().startOf('day');
  const item = (days: number, chargeAmount: number, isIncome: boolean) =>
    ({
      chargeDate: today.plus({ days }).toISODate(),
      chargeAmount,
      subscription: { isIncome },
    }) as never;
  // Today's charges add up to 1050 + 99 = 1149, and the income of 250,000 is kept apart. The 7
  // cents are due tomorrow and belong to neither total.
  const items = [
    item(0, 1050, false),
    item(0, 250_000, true),
    item(0, 99, false),
    item(1, 7, false),
  ];
  const { result } = await renderHook(() => useDay(today, today.startOf('month'), items));
  expect(result.current).toMatchObject({
    chargeTotals: 1149,
    payrollTotals: 250_000,
    isToday: true,
    isFuture: false,
  });
});

// A row holds the button, the operation it starts, the answer for a success and the title of the
// confirmation.
test.each([
  ['Delete this subscription', 'DeleteSubscription', { deleteSubscription: {} }, 'Bill Removed'],
  ['Move to inactive', 'UserCancelled', { userCancelled: { subscription: null } }, 'Bill Moved'],
])(
  '"%s" shows an error message if it fails, and a confirmation once it succeeds',
  async (label, name, answer, done) => {
    const show = jest.spyOn(Toast, 'show').mockReset().mockImplementation();
    const charge = { id: 'subscription_7', _id: 7, custom_name: 'Gym', service_type: 'bill' };
    // No answer is prepared for the operation, so the first attempt fails.
    const { service } = await renderScreen(
      () => (
        <SubscriptionRemovalModal
          subscription={{ ...charge, active: true, isIncome: false, service: null } as never}
        />
      ),
      { route: Route.AppModal_SubscriptionRemovalOptions },
    );
    await press(label);
    // Compares the latest toast, since the same spy later receives the confirmation as well.
    await waitFor(() =>
      expect(show.mock.lastCall?.[0]).toMatchObject({
        variant: 'warning',
        description: 'There was a problem removing Gym from your recurring list.',
      }),
    );
    service.answer({ [name]: answer });
    // The dialog stays usable after the failure, so the same button can be pressed again.
    await press(label);
    await waitFor(() => expect(show.mock.lastCall?.[0]).toMatchObject({ title: done }));
    // Both attempts have to send the same request, with the charge's `id` and not its numeric
    // `_id`.
    expect(
      service.requests.map(({ operationName, variables }) => [operationName, variables]),
    ).toEqual(Array(2).fill([name, { input: { subscriptionId: 'subscription_7' } }]));
  },
);
