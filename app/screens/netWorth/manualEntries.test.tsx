/*
 * Tests how users add, edit, replace and remove assets and debts, from the rendered screen to the
 * request. The `api` option sets the backend's answer to each operation, and an `Error` there
 * makes the operation fail. `opened` collects the alerts and sheets that the app opens; the tests
 * call the handlers in their parameters. `service` lists the requests sent and can change the
 * answers during a test. Many tests share the mock `done` as the callback that closes a screen, so
 * its calls show whether a form has finished.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { type ComponentType, useState } from 'react';
import { Toast } from '~/component-library';
import type { HeaderOptions } from '~/components/header/useHeaderOptions';
import type { CreditAccount } from '~/models/credit/CreditReport';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { withHeader } from '~/testing/withHeader';
import { AddAssetManuallyScreen } from './add/AddAssetManuallyScreen';
import { AddCreditReportLoan } from './add/AddCreditReportLoan';
import { AddDebtManuallyScreen } from './add/AddDebtManuallyScreen';
import { EditAssetBackedLoanScreen } from './details/EditAssetBackedLoanScreen';
import { EditAssetScreen } from './details/EditAssetScreen';
import { RemoveAsset } from './details/RemoveAsset';
import { AssetValuesSection } from './details/AssetValuesSection';
import { PotentialAssetRow } from './assets/PotentialAssetRow';
import { DebtsContext } from './debts/DebtsContext';
import type { DebtRow_DebtFragment } from './debts/DebtRow.generated';
import { LinkAccountCTA } from './debts/LinkAccountCTA';
import { NetWorthChooseExistingAccountSheet } from './sheets/NetWorthChooseExistingAccountSheet';
import { NetWorthChooseNewlyLinkedAccountSheet } from './sheets/NetWorthChooseNewlyLinkedAccountSheet';
import { NetWorthUpdateAmountSheet } from './sheets/NetWorthUpdateAmountSheet';

/**
 * Shared by the tests, so its calls are cleared before each one. Otherwise, a count such as
 * `toHaveBeenCalledTimes(1)` would include calls from earlier tests.
 */
const done = jest.fn();
beforeEach(() => done.mockClear());
// Removes the toasts that a test left open, so that the next test does not start with them.
afterEach(() => act(() => Toast.dismissAll()));

/**
 * Throws if no button or more than one has this name. Links and rows without the button role are
 * pressed by their text instead.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Replaces the whole text of the input, so a suggested value does not have to be deleted first.
 */
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const today = () => DateTime.now();

test('a new asset with a purchase price can be saved only with the date of the purchase', async () => {
  // The creation fails at first, to check that the form stays open after an error.
  const { service, opened } = await renderScreen(
    () => (
      <AddAssetManuallyScreen
        label="Vehicle"
        type="vehicle"
        potentialAssetNodeId="p1"
        onDone={done}
      />
    ),
    { route: Route.AppModal_GrowAddAssetDebt, api: { CreateAsset: new Error('No') } },
  );
  await type('Name', 'Van');
  await type('Current Value', '12000.50');
  await type('Purchase Price', '20500');
  // The price is filled in but the date is not, so this press must show the message instead of
  // sending a request.
  await press(/Add|Save|Continue/);
  expect(await screen.findByText('Add the date of this purchase')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Purchase Date'));
  await press('Confirm');
  await press(/Add|Save|Continue/);
  // The failed request opens an alert, and the form must not close.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(done).not.toHaveBeenCalled();
  // From now on the creation succeeds, so the next press repeats the same input with success.
  service.answer({ CreateAsset: { createAsset: { asset: { id: 'v' } } } });
  await press(/Add|Save|Continue/);
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // Index 1 is the repeated request: the press without a date sent none, and index 0 is the one
  // that failed. The typed dollars arrive as cents, so 12000.50 becomes 1,200,050. The date is
  // today, because the picker was confirmed without a change.
  expect(service.requestsOf('CreateAsset')[1]?.variables['input']).toMatchObject({
    name: 'Van',
    type: 'vehicle',
    currentValueCents: 1_200_050,
    originalValueCents: 2_050_000,
    purchaseDate: today().toISODate(),
    propertyAddress: null,
    potentialAssetNodeId: 'p1',
  });
});

test.each([
  ['CreateAsset', 'Boat', AddAssetManuallyScreen, { type: 'other' }, 'Current Value'],
  ['CreateManualDebt', 'Credit Card', AddDebtManuallyScreen, { type: 'credit' }, 'Current Balance'],
] as const)(
  'a user who leaves the form before %s has finished still sees that the asset or debt was added',
  async (operation, label, Screen, kind, amount) => {
    // Records the message without showing it, because the form is already unmounted when it
    // appears.
    const show = jest.spyOn(Toast, 'show').mockImplementation();
    // The request stays pending until the test resolves this promise, which leaves time to unmount
    // the form.
    const answer = Promise.withResolvers<object>();
    // The two screens take different props. The cast lets the same JSX render either of them.
    const Form = Screen as ComponentType<object>;
    const { service, unmount } = await renderScreen(
      () => <Form {...{ label, ...kind, onDone: done }} />,
      { route: Route.AppModal_GrowAddAssetDebt, api: { [operation]: () => answer.promise } },
    );
    await type('Name', 'Mine');
    await type(amount, '300');
    await press(/^Add /);
    // The form may be unmounted only after the request was sent, or there would be no addition
    // left to confirm.
    await waitFor(() => expect(service.requestsOf(operation)).toHaveLength(1));
    await unmount();
    answer.resolve({});
    await waitFor(() =>
      expect(show.mock.calls).toMatchObject([[{ description: 'Successfully added Mine' }]]),
    );
    // The user has already left, so closing the form now could close another screen.
    expect(done).not.toHaveBeenCalled();
    show.mockRestore();
  },
);

/**
 * As in the report, the amounts are strings in dollars and the name is in capitals. The test below
 * expects cents and the name "Oak Lending".
 */
const studentLoan = {
  identifyingHash: 'h1',
  name: 'OAK LENDING',
  type: 'Education Loan',
  classification: 'Installment',
  open_closed: 'Open',
  // Midnight in the earliest time zone. Elsewhere, it is still September 2, but the loan must start
  // on September 3.
  date_opened: '2019-09-03T00:00:00+14:00',
  balance: '8200',
  original_amount: '15000',
} as unknown as CreditAccount;

test('a loan in the credit report can be added with the details from that report, or ignored', async () => {
  // Ignoring the loan fails at first while adding it works, so the same screen can go through
  // both.
  const { service, opened } = await renderScreen(
    () => <AddCreditReportLoan account={studentLoan} onDone={done} />,
    {
      route: Route.AppModal_GrowAddAssetDebt,
      api: { IgnoreCreditReportDebt: new Error('No'), CreateManualDebt: { createManualDebt: {} } },
    },
  );
  expect(screen.getByText('We found a student loan')).toBeOnTheScreen();
  await press('Ignore this account');
  await waitFor(() => expect(opened).toHaveLength(1));
  // The failed attempt must leave the screen open, so that the user can still add the loan.
  expect(done).not.toHaveBeenCalled();
  // Replaces the balance of 8200 that comes from the report.
  await type('Current Balance', '8100.25');
  await press('Continue');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  // The typed balance wins over the report's. The other details come from the report: the original
  // amount of 15000 dollars arrives as 1,500,000 cents, and "Education Loan" becomes the type
  // `student`.
  expect(service.requestsOf('CreateManualDebt')[0]?.variables['input']).toMatchObject({
    name: 'Oak Lending',
    type: 'student',
    creditAccountUid: 'h1',
    currentBalanceCents: 810_025,
    initialBalanceCents: 1_500_000,
    startDate: '2019-09-03',
  });
  // Ignoring now succeeds. The mock does not close the screen, so the button is still there, and
  // `done` is called a second time.
  service.answer({ IgnoreCreditReportDebt: { ignoreCreditReportDebt: {} } });
  await press('Ignore this account');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(2));
  // Index 0 is the attempt that failed.
  expect(service.requestsOf('IgnoreCreditReportDebt')[1]?.variables['input']).toMatchObject({
    creditAccountUid: 'h1',
  });
});

test('if the credit report lacks a loan’s start date, the user must enter it before adding the loan', async () => {
  // With the balance typed in, the missing start date is what keeps the button disabled.
  await renderScreen(
    () => <AddCreditReportLoan account={{ ...studentLoan, date_opened: null }} onDone={done} />,
    { route: Route.AppModal_GrowAddAssetDebt },
  );
  await type('Current Balance', '8100.25');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await fireEvent.press(screen.getByText('Start Date'));
  await press('Confirm');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
});

/**
 * Apart from the ID, the keys equal those of the update's input, so the test can compare the two
 * directly.
 */
const home = {
  id: 'home',
  name: 'Larkspur',
  type: 'property',
  includeInNetWorth: true,
  autoUpdate: true,
  propertyAddress: {
    address_line_1: '12 Quince St',
    address_line_2: 'Unit 4',
    city: 'Madison',
    state_province: 'WI',
    postal_code: '53703',
    country: 'US',
  },
};

test('editing an asset keeps its other values, except for the address if a home becomes a vehicle', async () => {
  // Plays the navigator's part: it keeps the header options in state and renders the button on the
  // right, so that the test can press "Save".
  function Editor() {
    const [header, setHeader] = useState<HeaderOptions>({});
    // Created once as initial state, so the function stays the same between renders. With a new
    // one each time, an effect that depends on it could set the header again after every render.
    const [setOptions] = useState(() => (options: HeaderOptions) => setHeader(options));
    return (
      <>
        {header.headerRight?.({})}
        <EditAssetScreen assetNodeId="home" goBack={done} setNavigationOptions={setOptions} />
      </>
    );
  }
  const { service, opened } = await renderScreen(Editor, {
    route: Route.AccountScreen_Edit,
    api: { EditAssetScreen: { asset: home }, UpdateAsset: new Error('No') },
  });
  // The input has this value only after the query has finished and the form has mounted.
  await screen.findByDisplayValue('Larkspur');
  await type('Asset Name', 'Cabin');
  await press('Save');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(done).not.toHaveBeenCalled();
  // The typed name must survive the failed save.
  expect(screen.getByDisplayValue('Cabin')).toBeOnTheScreen();
  service.answer({ UpdateAsset: { updateAsset: { asset: { id: 'home' } } } });
  await press('Save');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));

  // `done` does not close anything here, so the form is still mounted and can be edited and saved
  // again.
  await fireEvent.press(screen.getByText('Asset Type'));
  await waitFor(() => expect(opened).toHaveLength(2));
  // The select opens its choices outside the form. The test calls the handler from the parameters
  // with the new type.
  const { onChange } = opened[1]!.params as { onChange: (type: string) => void };
  await act(async () => onChange('vehicle'));
  // There must be exactly one checkbox, or this query would throw. The one for automatic home
  // values disappeared with the change to a vehicle, so this is the one for the net worth.
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Save');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(2));
  // The ID goes into the request as `assetNodeId`; the remaining values are expected unchanged,
  // apart from the name.
  const { id: assetNodeId, ...kept } = home;
  const inputs = service.requestsOf('UpdateAsset').map(({ variables }) => variables['input']);
  // Request 0 is the one that failed, 1 is its repetition with the new name, and 2 is the change
  // to a vehicle.
  expect(inputs[1]).toMatchObject({ ...kept, assetNodeId, name: 'Cabin' });
  expect(inputs[2]).toMatchObject({ type: 'vehicle', includeInNetWorth: false });
  // Needs its own check, because `toMatchObject` ignores additional keys.
  expect(inputs[2]).not.toHaveProperty('propertyAddress');
});

test('the edit form of an asset that was removed on another phone says that the asset is gone', async () => {
  // The answer contains a null asset, which must end the loading state with a message.
  await renderScreen(
    () => <EditAssetScreen assetNodeId="home" goBack={done} setNavigationOptions={jest.fn()} />,
    { route: Route.AccountScreen_Edit, api: { EditAssetScreen: { asset: null } } },
  );
  expect(await screen.findByText('This is no longer part of your net worth.')).toBeOnTheScreen();
});

test('for a home and its loan, “Save” saves only the form that is visible', async () => {
  // The first two operations answer the queries behind the header's title, and the two `Edit`
  // operations fill the forms.
  const { service } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <EditAssetBackedLoanScreen
        mode="asset"
        accountNodeId="loan"
        assetNodeId="home"
        goBack={done}
        setNavigationOptions={setNavigationOptions}
      />
    )),
    {
      route: Route.AccountScreen_Edit,
      api: {
        AssetScreen: { asset: home },
        AccountScreen: {
          viewer: {},
          account: { __typename: 'Account', id: 'loan', name: 'Harbor loan', source: 'plaid' },
        },
        EditAssetScreen: { asset: home },
        EditAccountScreen: {
          account: { __typename: 'Account', id: 'loan', name: 'Harbor loan', source: 'plaid' },
        },
        UpdateAccount: { updateAccount: {} },
        UpdateAsset: { updateAsset: { asset: { id: 'home' } } },
      },
    },
  );
  // Waits until the asset's form has loaded, so that its "Save" button is already in the header
  // before the tab changes.
  await screen.findByDisplayValue('Larkspur');
  await fireEvent.press(screen.getByRole('tab', { name: 'Debt' }));
  // The loan's form mounts and loads only now, because the tabs are lazy.
  await screen.findByDisplayValue('Harbor loan');
  await press('Save');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  expect(service.requestsOf('UpdateAccount')[0]?.variables['input']).toMatchObject({
    accountId: 'loan',
  });
  // The asset's form has already been loaded in the other tab, but its save must not run.
  expect(service.requestsOf('UpdateAsset')).toEqual([]);

  // Focusing the first tab again must bring its own button back into the header.
  await fireEvent.press(screen.getByRole('tab', { name: 'Asset' }));
  await press('Save');
  await waitFor(() => expect(service.requestsOf('UpdateAsset')).toHaveLength(1));
  // The count is still 1 from the first save, so this press did not submit the loan again.
  expect(service.requestsOf('UpdateAccount')).toHaveLength(1);
});

interface AmountSheet {
  date: string;
  currentAmount: number;
  /**
   * Rejects if the update fails, which tells the sheet to stay open.
   */
  onSubmit: (date: string, valueCents: number) => Promise<void>;
}

test('if changing or deleting an asset’s past value fails, an error message appears', async () => {
  // Gives the ISO date of the day this many months ago.
  const day = (months: number) => DateTime.now().minus({ months }).toISODate();
  const { service, opened } = await renderScreen(
    () => (
      <AssetValuesSection
        isEditable
        asset={{ id: 'home', type: 'property' }}
        sixMonthDailyHistory={[
          { id: 'v1', date: day(3), balanceCents: 20_000_000 },
          { id: 'v2', date: day(1), balanceCents: 25_000_050 },
        ]}
        allWeeklyHistory={[{ id: 'v0', date: day(2), balanceCents: 100 }]}
      />
    ),
    {
      route: Route.HomeStack_AssetScreen,
      api: { UpdateAssetValue: new Error('No'), DeleteAssetValue: new Error('No') },
    },
  );
  // The text belongs to v2: from 20,000,000 to 25,000,050 cents, the value grew by about 25%. The
  // weekly entry between the two, with only 100 cents, must not count, or the increase would be
  // far larger.
  await fireEvent.press(screen.getByText('25% Increase'));
  await waitFor(() => expect(opened).toHaveLength(1));
  const { onSubmit, ...sheet } = opened[0]!.params as AmountSheet;
  // The sheet gets the amount to the cent, not rounded to dollars.
  expect(sheet).toEqual({ entryId: 'v2', date: day(1), currentAmount: 25_000_050 });
  // The failure must reach the sheet as a rejection, in addition to the message that the list
  // shows.
  await act(() => expect(onSubmit(day(2), 5)).rejects.toThrow('No'));
  expect(screen.getByText('Error updating value entry')).toBeOnTheScreen();
  expect(service.requestsOf('UpdateAssetValue')[0]?.variables['input']).toMatchObject({
    assetValueNodeId: 'v2',
    date: day(2),
    valueCents: 5,
  });
  await fireEvent.press(screen.getByLabelText(/^Delete/));
  await waitFor(() => expect(opened).toHaveLength(2));
  // The first button of the confirmation is the one that deletes.
  const [remove] = (opened[1]!.params as Required<AlertParams>).buttons;
  await act(async () => {
    await remove?.onPress?.();
  });
  expect(screen.getByText('Error deleting value entry')).toBeOnTheScreen();
});

test('the list of an asset’s past values includes those that are older than six months', async () => {
  // Uses the date as the ID, so the same month gives the same entry in both histories.
  const point = (months: number) => {
    const date = today().minus({ months }).toISODate();
    return { id: date, date, balanceCents: 100 };
  };
  // The entry from one month ago is in both histories, but the one from eight months ago is only
  // in the weekly one.
  await renderScreen(
    () => (
      <AssetValuesSection
        isEditable
        asset={{ id: 'home', type: 'vehicle' }}
        sixMonthDailyHistory={[point(1)]}
        allWeeklyHistory={[point(8), point(1)]}
      />
    ),
    { route: Route.HomeStack_AssetScreen },
  );
  // `getByText` throws if a month is missing or appears twice. This also checks that the entry in
  // both histories is listed under a single heading.
  for (const months of [8, 1]) screen.getByText(today().minus({ months }).toFormat('LLLL yyyy'));
});

test('changing only the date of an asset’s value does not round the amount to whole dollars', async () => {
  // The first save fails and later ones succeed, so the sheet has to stay open for a second
  // attempt.
  const onSubmit = jest.fn().mockRejectedValueOnce(new Error('No')).mockResolvedValue(undefined);
  const date = today().minus({ days: 40 }).toISODate();
  await renderScreen(
    () => (
      <NetWorthUpdateAmountSheet
        {...{ date, onSubmit }}
        currentAmount={123_456}
        onRequestClose={done}
      />
    ),
    { route: Route.AppModal_GrowUpdateAmount },
  );
  // Finds the button with the date by its ending, a comma and a year of four digits.
  await press(/, \d{4}$/);
  // Moves the year back by one through the accessibility action, without a scroll gesture.
  await act(() =>
    screen
      .getByLabelText('Year')
      .props.onAccessibilityAction({ nativeEvent: { actionName: 'decrement' } }),
  );
  await press('Confirm');
  await press('Save');
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(1));
  // After the rejection, the sheet must not close.
  expect(done).not.toHaveBeenCalled();
  // The digit is appended to the whole dollars: 123,456 cents count as 1234 dollars, the 7 makes
  // it 12347, and 1,234,700 cents are submitted.
  await press('7');
  await press('Save');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  const picked = DateTime.fromISO(date).minus({ years: 1 }).toISODate();
  // The first call still has the exact 123,456 cents, because only the date was changed before it.
  expect(onSubmit.mock.calls).toEqual([
    [picked, 123_456],
    [picked, 1_234_700],
  ]);
});

// Each row has a description, the entry that the backend returns and the amount expected after
// saving. The list's amount of 123,456 differs from both loaded ones, so the result shows which
// source was used.
test.each([
  [
    'the asset value that was loaded when the sheet opened',
    { __typename: 'AssetValueHistory', valueCents: 90_050 },
    90_050,
  ],
  [
    'the account balance that was loaded when the sheet opened',
    { __typename: 'AccountBalance', displayedBalance: 70_050 },
    70_050,
  ],
  // The sheet does not prevent changing a deleted value, because the backend rejects the request.
  ['the amount from the list if the value no longer exists', null, 123_456],
])(
  'if the user saves an amount without changing it, the app submits %s',
  async (_, entry, amount) => {
    const onSubmit = jest.fn().mockResolvedValue(undefined);
    const date = today().minus({ days: 40 }).toISODate();
    const { service } = await renderScreen(
      () => (
        <NetWorthUpdateAmountSheet
          {...{ date, onSubmit }}
          entryId="v2"
          currentAmount={123_456}
          onRequestClose={done}
        />
      ),
      {
        route: Route.AppModal_GrowUpdateAmount,
        api: { EditedAmount: { entry: entry && { id: 'v2', date: '2024-04-05', ...entry } } },
      },
    );
    await press('Save');
    await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
    // A loaded entry supplies the date as well as the amount. Without an entry, both come from the
    // sheet's own parameters.
    expect(onSubmit).toHaveBeenCalledWith(entry ? '2024-04-05' : date, amount);
    expect(service.requestsOf('EditedAmount')[0]?.variables).toEqual({ id: 'v2' });
  },
);

/**
 * Creates a linked student loan with the ID as its name; `changes` overrides single fields. The
 * account's ID differs from the debt's, so a test can tell which of them was sent.
 */
const debt = (id: string, changes: object = {}) =>
  ({
    __typename: 'LoanAccountNetWorthDebt',
    id,
    name: id,
    type: 'student',
    source: 'plaid',
    balanceCents: 100,
    accountNodeId: `account ${id}`,
    ...changes,
  }) as DebtRow_DebtFragment;

test('a manual loan can be replaced by a linked loan of the same type', async () => {
  const account = { customType: 'auto' };
  const manual = debt('Mine', { source: 'manual' });
  // Two loans qualify as a replacement. "Mine" is the manual loan itself, and "Car" has another
  // type.
  const debts = [manual, debt('Car', { type: 'auto', account }), debt('Oak'), debt('Elm')];
  const { service, opened } = await renderScreen(
    () => (
      <DebtsContext value={debts}>
        <LinkAccountCTA debt={manual} />
      </DebtsContext>
    ),
    { route: Route.Grow_Debt, api: { ReplaceManualDebtWithLinkedAccount: new Error('No') } },
  );
  await press('Link account to track automatically');
  await waitFor(() => expect(opened).toHaveLength(1));
  const { existingAccountOptions: options, onSelectAccount } = opened[0]!.params as {
    existingAccountOptions: DebtRow_DebtFragment[];
    onSelectAccount: (debt: DebtRow_DebtFragment) => Promise<void>;
  };
  expect(options.map(({ name }) => name)).toEqual(['Oak', 'Elm']);
  await act(() => onSelectAccount(options[1]!));
  await waitFor(() => expect(opened).toHaveLength(2));
  // The sheet with the loans was opened first, so the alert about the failed request is the second
  // entry.
  expect(opened[1]?.params).toMatchObject({ title: 'Error' });
  // The request must contain the IDs of the accounts, not those of the debts.
  expect(
    service.requestsOf('ReplaceManualDebtWithLinkedAccount')[0]?.variables['input'],
  ).toMatchObject({ manualDebtNodeId: 'account Mine', linkedAccountNodeId: 'account Elm' });
});

test('after tapping a linked loan, the user cannot tap another one while the choice is being saved', async () => {
  // Keeps the choice pending, so that the second tap happens while the first one is still being
  // saved.
  const saved = Promise.withResolvers<void>();
  const onSelectAccount = jest.fn(() => saved.promise);
  const debts = [debt('Oak'), debt('Elm', { balanceCents: 450_000 })];
  await renderScreen(
    () => (
      <NetWorthChooseExistingAccountSheet
        existingAccountOptions={debts}
        onSelectAccount={onSelectAccount}
        onLinkNewAccount={jest.fn()}
        onRequestClose={done}
      />
    ),
    { route: Route.AppModal_GrowChooseExistingAccount },
  );
  // Serves as a check, because `getByText` throws if the text is missing.
  screen.getByText(/^We found some accounts that you’ve already linked/);
  // The balance of 450,000 cents belongs to Elm, and pressing its text presses the row around it.
  await fireEvent.press(screen.getByText('$4,500'));
  await fireEvent.press(screen.getByText('Oak'));
  expect(onSelectAccount.mock.calls).toEqual([[debts[1]]]);
  // The sheet may close only once the choice is saved, which happens when the promise resolves
  // below.
  expect(done).not.toHaveBeenCalled();
  await act(async () => saved.resolve());
  expect(done).toHaveBeenCalledTimes(1);
});

// Each row has a description, the debts that the backend returns, the heading to wait for and the
// number of automatic selections. The manual loan is a student loan, so the auto loan does not
// match.
test.each([
  [
    'the only matching loan is selected immediately',
    [debt('Oak'), debt('Car', { type: 'auto' })],
    null,
    1,
  ],
  [
    'the user can choose between two matching loans',
    [debt('Oak'), debt('Elm')],
    'We found 2 accounts',
    0,
  ],
  [
    'a message says if no loan matches',
    [debt('Car', { type: 'auto' })],
    'We could not find any loans',
    0,
  ],
])('when the user links a bank to replace a manual loan, %s', async (_, debts, heading, picks) => {
  const pick = jest.fn();
  await renderScreen(
    () => (
      <NetWorthChooseNewlyLinkedAccountSheet
        masterAccountId="m1"
        manualDebt={{ type: 'student', name: 'Mine' }}
        onSelectAccount={pick}
        onLinkNewAccount={jest.fn()}
        onRequestClose={done}
      />
    ),
    {
      route: Route.AppModal_GrowChooseNewlyLinkedAccount,
      api: { GrowJustLinkedAccounts: { viewer: { netWorth: { debts } } } },
    },
  );
  // Waiting for the heading makes sure that the debts have loaded. Without it, the check for 0
  // selections would pass before the sheet had anything to select.
  if (heading) expect(await screen.findByText(heading)).toBeOnTheScreen();
  await waitFor(() => expect(pick).toHaveBeenCalledTimes(picks));
  if (picks) expect(pick).toHaveBeenCalledWith(expect.objectContaining({ name: 'Oak' }));
  // The sheet closes itself after the automatic selection; in the other cases it stays open.
  expect(done).toHaveBeenCalledTimes(picks);
});

test('an asset is deleted only after the user confirms, and an error appears if the deletion fails', async () => {
  const { service, opened } = await renderScreen(
    () => <RemoveAsset asset={{ id: 'home', type: 'property' }} />,
    { route: Route.AccountScreen_Edit, api: { DeleteAsset: new Error('No') } },
  );
  await fireEvent.press(screen.getByText('Remove property'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The component loads nothing itself, so before the confirmation there must be no request at
  // all.
  expect(service.requests).toEqual([]);
  // The first button is "Delete".
  const [remove] = (opened[0]!.params as Required<AlertParams>).buttons;
  await act(async () => {
    await remove?.onPress?.();
  });
  // The confirmation is entry 0, and the error opens as entry 1.
  await waitFor(() => expect(opened[1]?.params).toMatchObject({ title: 'Error', message: 'No' }));
  expect(service.requestsOf('DeleteAsset')[0]?.variables['input']).toMatchObject({
    assetNodeId: 'home',
  });
});

// Pairs each kind of asset with the type of loan that the form must open with.
test.each([
  ['property', 'mortgage'],
  ['vehicle', 'auto'],
])('the user can add a suggested %s with or without a loan', async (kind, loan) => {
  // Contains just a few fields of the fragment, so a cast is needed to pass it as the prop.
  const asset = {
    __typename: 'PotentialNetWorthAsset',
    potentialAccountOrAssetNodeId: 'p1',
    potentialAccountOrAssetType: kind,
  } as never;
  const { opened } = await renderScreen(() => <PotentialAssetRow isLast asset={asset} />, {
    route: Route.Grow_Summary,
  });
  await fireEvent.press(screen.getByText('Add Details'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The opened sheet asks whether there is a loan. The test calls both handlers in turn, so one
  // render covers both answers.
  const { onLoan, onNoLoan } = opened[0]!.params as Record<'onLoan' | 'onNoLoan', () => void>;
  onLoan();
  await waitFor(() => expect(opened).toHaveLength(2));
  onNoLoan();
  await waitFor(() => expect(opened).toHaveLength(3));
  // Skips the sheet with the question. Both forms must get the suggestion's ID; the form for a
  // debt passes it on so that the suggestion disappears once the asset is added.
  expect(opened.slice(1).map(({ params }) => params)).toMatchObject([
    { type: 'debt', debtDetails: { type: loan, potentialAssetNodeId: 'p1' } },
    { potentialAsset: { type: kind, nodeId: 'p1' } },
  ]);
});

test('after three attempts to connect a suggested account, the next press removes the suggestion', async () => {
  const asset = {
    __typename: 'PotentialNetWorthAsset',
    potentialAccountOrAssetNodeId: 'p1',
    potentialAccountOrAssetType: 'investment',
  } as never;
  const { service } = await renderScreen(() => <PotentialAssetRow isLast asset={asset} />, {
    route: Route.Grow_Summary,
    api: { DeletePotentialAccountOrAsset: { deletePotentialAccountOrAsset: {} } },
  });
  // A function, because the list of requests grows during the test and must be read again each
  // time.
  const removals = () =>
    service.requestsOf('DeletePotentialAccountOrAsset').map(({ variables }) => variables['input']);
  const connect = () => fireEvent.press(screen.getByText('Connect'));
  await connect();
  await connect();
  await connect();
  // The first three presses only try to connect; the fourth one sends the removal.
  expect(removals()).toEqual([]);
  await connect();
  await waitFor(() => expect(removals()).toMatchObject([{ nodeId: 'p1' }]));
});

test('a new loan is added to an existing car only if the user confirms that it belongs to that car', async () => {
  // The ID equals the name, so the ID in the request shows which car was chosen.
  const assets = ['Honda Civic', 'Van'].map((name) => ({ id: name, name }));
  const { service, opened } = await renderScreen(
    () => <AddDebtManuallyScreen label="Auto Loan" type="auto" onDone={done} />,
    {
      route: Route.AppModal_GrowAddAssetDebt,
      api: {
        AssetsToAskAbout: new Error('No'),
        CreateManualAssetBackedDebt: { createManualAssetBackedDebt: {} },
      },
    },
  );
  await type('Name', 'Car loan');
  for (const label of ['Current Balance', 'Original Amount', 'Estimated Vehicle Value'])
    await type(label, '9000');
  await fireEvent.press(screen.getByText('Start Date'));
  await press('Confirm');
  // If the app cannot load the existing cars, it does not add the loan. Otherwise, it could add the
  // loan's car a second time.
  await press('Add Auto Loan');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(service.requestsOf('CreateManualAssetBackedDebt')).toEqual([]);
  // From now on the existing cars can be loaded, so the next press leads to the questions.
  service.answer({
    AssetsToAskAbout: { viewer: { netWorth: { assetsToAskAbout: assets } } },
  });
  // In the first round, the user rejects the Civic and accepts the van, so the loan goes to the
  // van. In the second, the user rejects both, and null means that the loan belongs to none of the
  // existing cars.
  for (const [answers, existingAssetId] of [
    [['No', 'Yes'], 'Van'],
    [['No', 'No'], null],
  ] as const) {
    // `opened` still contains the alerts from before. In the first round this is 1, for the failed
    // loading, so the two questions bring the length to 2 and then 3.
    const first = opened.length;
    await press('Add Auto Loan');
    for (const [index, answer] of answers.entries()) {
      // The next question opens only after the previous one was answered, so each is awaited
      // separately.
      await waitFor(() => expect(opened).toHaveLength(first + index + 1));
      const question = opened.at(-1)!.params as AlertParams;
      expect(question.title).toBe(`Is this loan for ${assets[index]!.name}?`);
      // Calls the button's handler and then `onDismiss`, as both can follow a press. The dismissal
      // must not override the answer.
      question.buttons?.find(({ text }) => text === answer)?.onPress?.();
      question.onDismiss?.();
    }
    await waitFor(() => expect(done).toHaveBeenCalled());
    // Otherwise, the next round would take this round's call for its own and check the request too
    // early.
    done.mockClear();
    const sent = service.requestsOf('CreateManualAssetBackedDebt').at(-1)?.variables['input'];
    expect(sent).toMatchObject({ type: 'auto', existingAssetId });
  }
});
