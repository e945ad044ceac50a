/*
 * Tests the edit form through the rendered screen and the requests it sends to a fake service. The
 * cases cover when a next date is required, that reopening loads fresh values, which mutations a
 * save sends, and how a save is repeated after an error. `bill` supplies the subscription, and
 * `choose` stands in for the user's choice in a picker.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { withHeader } from '~/testing/withHeader';
import { EditSubscription } from './EditSubscription';
import { EditSubscriptionForm } from './EditSubscriptionForm';
import type { EditedSubscription } from './saveSubscription';

/**
 * By default an active bill of 900.00 with a schedule but no next date, which the form refuses to
 * save. Overrides come last in the object, so they win. The cast turns off type checks, so a field
 * that the form starts to read must be added here by hand.
 */
const bill = (more: object) =>
  ({
    id: 's',
    custom_name: 'Rent',
    service_type: 'bill',
    active: true,
    isIncome: false,
    amount: 90_000,
    frequency: 12,
    nextCharge: null,
    start_date: '2024-01-01',
    service: null,
    transactionCategory: null,
    liabilityPreference: null,
    ...more,
  }) as unknown as EditedSubscription;

// Each row has a name, the overrides for `bill`, and the number of saves expected, 0 or 1.
test.each([
  ['a bill with a schedule is not saved without its next date', {}, 0],
  [
    'a bill with a schedule and a next date is saved',
    { nextCharge: { chargeDate: '2030-04-01' } },
    1,
  ],
  [
    'a bill without a schedule is saved without a next date',
    { frequency: null, start_date: null },
    1,
  ],
  ['an inactive bill is saved without a next date', { active: false }, 1],
])('in the form for editing a charge, %s', async (_, more, saved) => {
  // Records the navigation options, because no header is rendered in this test.
  const header = jest.fn();
  const { service } = await renderScreen(
    () => (
      <EditSubscriptionForm
        subscription={bill(more)}
        onClose={jest.fn()}
        setNavigationOptions={header}
      />
    ),
    {
      route: Route.AppModal_EditSubscription,
      api: {
        UpdateSubscription: { updateSubscription: { __typename: 'X', subscription: null } },
      },
    },
  );
  // The form may set its options several times, so the last call with a button is the one to use.
  const { headerRight } = header.mock.calls.findLast(([options]) => options.headerRight)[0];
  // Calls the button's handler directly. `act` lets the submission and its state updates finish
  // before the checks.
  await act(async () => (headerRight() as ReactElement<{ onPress: () => void }>).props.onPress());
  const saves = service.requestsOf('UpdateSubscription').map(({ variables }) => variables.input);
  expect(saves).toHaveLength(saved);
  // The form must not send an empty text instead of a date, because the backend would reject it.
  expect(saves.flatMap((input) => Object.values(input as object))).not.toContain('');
  // A refused save shows the error exactly once (1 - 0), and an accepted one shows none (1 - 1).
  expect(screen.queryAllByText('Required')).toHaveLength(1 - saved);
});

test('the form for editing a bill loads the latest values each time it opens', async () => {
  function Page() {
    // Used as the key of the screen, so a new number unmounts it and mounts a fresh one, like
    // closing and reopening it.
    const [visit, setVisit] = useState(1);
    return (
      <>
        <Text onPress={() => setVisit(2)}>Open again</Text>
        <EditSubscription
          key={visit}
          subscriptionId={7}
          onClose={jest.fn()}
          setNavigationOptions={jest.fn()}
        />
      </>
    );
  }
  const named = (name: string) => ({
    EditSubscription: { viewer: { subscription: bill({ custom_name: name }) } },
  });
  const { service } = await renderScreen(Page, {
    route: Route.AppModal_EditSubscription,
    api: named('Rent'),
  });
  // The first answer must have arrived before it is replaced, or the test would not show that old
  // values are dropped.
  await screen.findByDisplayValue('Rent');
  service.answer(named('Flat'));
  await fireEvent.press(screen.getByText('Open again'));
  await screen.findByDisplayValue('Flat');
});

/**
 * Presses the field whose text starts with the label, waits for the picker to be opened, and
 * passes the value to the picker's `onChange`. The picker's own rows are not pressed.
 */
async function choose(opened: readonly { params?: unknown }[], label: string, value: unknown) {
  // Copied before the press. The new entry in `opened` is then at exactly this index.
  const { length } = opened;
  await fireEvent.press(screen.getByText(new RegExp(`^${label}`)));
  await waitFor(() => expect(opened).toHaveLength(length + 1));
  const { onChange } = opened[length]!.params as { onChange: (chosen: unknown) => void };
  await act(async () => onChange(value));
}

/**
 * The part of the `UpdateSubscription` input that both cases share. The test types " Flat " with
 * spaces, so this also checks that the name is trimmed.
 */
const nameOnly = { id: 's', service_name: 'Flat', service_id: '5', service_type: 'other' };

// Each row has a name, the overrides, the texts to type, the values to pick, and the expected
// input for each mutation. In the first row, "950.25" must arrive as 95,025 cents and the schedule
// must change from 12 to 4, while the dates are sent unchanged. Its category is not touched, so no
// category mutation is expected.
test.each([
  [
    'bill sends its name, type, amount, schedule and dates',
    { nextCharge: { chargeDate: '2030-04-01', chargeAmount: 91_000 } },
    { 'Next amount': '950.25' },
    { Type: 'other', Schedule: 4 },
    {
      UpdateSubscription: {
        ...nameOnly,
        amount: 95_025,
        frequency: 4,
        next_expected_date: '2030-04-01',
        start_date: '2024-01-01',
      },
    },
  ],
  [
    'credit card does not send the amount and dates that its bank sets',
    { liabilityPreference: { paymentType: 'MINIMUM_DUE' } },
    {},
    { Type: 'other', 'Amount shown': 'FULL_BALANCE', Category: 'food' },
    {
      SetSubscriptionLiabilityPreference: { subscriptionNodeId: 's', paymentType: 'FULL_BALANCE' },
      UpdateSubscription: nameOnly,
      SetSubscriptionTransactionCategory: {
        subscriptionNodeId: 's',
        transactionCategoryNodeId: 'food',
      },
    },
  ],
])('saving an edited %s', async (_, more, texts, choices, changes) => {
  // Must stay uncalled after the failed save and be called once after the successful one.
  const onClose = jest.fn();
  const subscription = bill({
    service: { id: 'service', _id: '5', name: 'Landlord' },
    transactionCategory: { id: 'housing' },
    ...more,
  });
  // `UpdateSubscription` fails at first, while the other mutations succeed.
  const { service, opened } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <EditSubscription subscriptionId={7} {...{ setNavigationOptions, onClose }} />
    )),
    {
      route: Route.AppModal_EditSubscription,
      api: {
        EditSubscription: { viewer: { subscription } },
        SetSubscriptionLiabilityPreference: {},
        UpdateSubscription: new Error('Not now'),
        SetSubscriptionTransactionCategory: {},
      },
    },
  );
  await screen.findByLabelText('Name');
  // Types the texts before picking values, and each step waits for the one before it.
  for (const [label, text] of Object.entries({ Name: ' Flat ', ...texts }))
    await fireEvent.changeText(screen.getByLabelText(label), text);
  for (const [label, value] of Object.entries(choices)) await choose(opened, label, value);
  await fireEvent.press(screen.getByText('Save'));
  // The alert uses the saved name, Rent, and not the name just typed.
  await waitFor(() =>
    expect(opened.at(-1)).toMatchObject({ params: { title: 'Could not save Rent' } }),
  );
  expect(onClose).not.toHaveBeenCalled();
  // From here on the mutation succeeds, so a second press with the same input can finish.
  service.answer({ UpdateSubscription: {} });
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  // Keeps requests with an `input` variable, which leaves out the query that loads the form.
  const sent = service.requests.flatMap(({ operationName, variables }) =>
    variables?.['input'] ? [[operationName, variables['input']]] : [],
  );
  // Building an object keeps the last input for each operation, so the repeated
  // `UpdateSubscription` counts once. An unexpected mutation would add a key and fail the
  // comparison.
  expect(Object.fromEntries(sent)).toEqual(changes);
});

test('if a change may have been saved despite an error, undoing it sends the original values again', async () => {
  const subscription = bill({
    liabilityPreference: { paymentType: 'MINIMUM_DUE' },
    transactionCategory: { id: 'housing' },
  });
  const { service, opened } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <EditSubscriptionForm {...{ subscription, setNavigationOptions }} onClose={jest.fn()} />
    )),
    { route: Route.AppModal_EditSubscription, api: {} },
  );
  // Returns the inputs sent so far, with the amount preference first and the category second. The
  // expectations below rely on this order.
  const sent = () => [
    service
      .requestsOf('SetSubscriptionLiabilityPreference')
      .map(({ variables }) => variables.input),
    service
      .requestsOf('SetSubscriptionTransactionCategory')
      .map(({ variables }) => variables.input),
  ];
  // The first round changes both values and the second restores the originals. Comparing with the
  // loaded subscription alone would find no change in the second round and send nothing, although
  // the backend may hold the values of the first.
  for (const [count, category, paymentType] of [
    [1, 'food', 'FULL_BALANCE'],
    [2, 'housing', 'MINIMUM_DUE'],
  ] as const) {
    await choose(opened, 'Category', category);
    await choose(opened, 'Amount shown', paymentType);
    // Counted after the two pickers have opened, so that the wait below measures just what the
    // save opens.
    const alerts = opened.length;
    await fireEvent.press(screen.getByText('Save'));
    await waitFor(() => expect(opened).toHaveLength(alerts + 2));
    // Both lists must grow by one in each round: to 1 and 1, then to 2 and 2.
    expect(sent().map((inputs) => inputs.length)).toEqual([count, count]);
    expect(sent().map((inputs) => inputs.at(-1))).toMatchObject([
      { paymentType },
      { transactionCategoryNodeId: category },
    ]);
  }
});
