/*
 * Drives the forms for adding, exporting and reporting transactions through the rendered screen,
 * then checks the requests they sent. The tests share a pattern: the first attempt fails, the form
 * must stay usable, `service.answer` swaps in a new answer, and the next press must succeed.
 * `opened` records the modals and alerts in order, so checks on its length or last item depend on
 * the steps before them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { withHeader } from '~/testing/withHeader';
import { TransactionAddScreen } from './add/TransactionAddScreen';
import { TransactionsExportSheet } from './export/TransactionsExportSheet';
import { ReportDataIssueSheet } from './sheets/ReportDataIssueSheet';

const done = jest.fn();
// The tests share `done`, so calls from one would add to the counts of the next.
beforeEach(() => done.mockClear());
// Toasts are controlled through a module-level object, so one left open could still be there in
// the next test.
afterEach(() => act(() => Toast.dismissAll()));

test('money received can be added manually, with its date, category and account', async () => {
  const { service, opened } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <TransactionAddScreen onRequestClose={done} setNavigationOptions={setNavigationOptions} />
    )),
    {
      route: Route.AppModal_TransactionAdd,
      api: {
        TransactionAddScreenCategory: {
          viewer: {
            transactionCategories: [
              { id: 'c1', label: 'Dining' },
              { id: 'c2', label: 'Gifts' },
            ],
            accountSelectionCohort: { slug: 'manual-transaction-account-selection_on' },
            accounts: {
              edges: [
                { node: { id: 'a1', name: 'Wallet' } },
                { node: { id: 'a2', name: 'Joint' } },
              ],
            },
          },
        },
        AddManualTransaction: new Error('No'),
      },
    },
  );
  // Presses a field, waits for its picker to be recorded, then calls the picker's `onChange` as if
  // the user had chosen. Waiting for one more entry than before ensures that the last entry is not
  // the picker of an earlier field.
  const choose = async (field: string, value: string) => {
    const count = opened.length;
    await fireEvent.press(screen.getByText(field));
    await waitFor(() => expect(opened).toHaveLength(count + 1));
    const { onChange } = opened.at(-1)!.params as { onChange: (value: string) => void };
    await act(async () => onChange(value));
  };
  const add = () => fireEvent.press(screen.getByRole('button', { name: 'Add Transaction' }));
  // With no name and a zero amount, the press shows both errors and sends nothing: the request
  // list at the end holds only the two later attempts.
  await fireEvent.changeText(await screen.findByLabelText('Amount'), '$0');
  await add();
  expect(screen.getByText('Name is required')).toBeOnTheScreen();
  expect(screen.getByText('Amount must be more than $0')).toBeOnTheScreen();

  await fireEvent.changeText(screen.getByLabelText('Name'), ' Flea market ');
  await fireEvent.changeText(screen.getByLabelText('Amount'), '$12.5');
  await fireEvent.changeText(screen.getByLabelText('Note'), 'Two lamps');
  // The chosen value has a time and an offset, but the request must carry only its calendar day,
  // 2026-03-05.
  await choose('Date', '2026-03-05T10:00:00.000-06:00');
  // This must come before the next `choose`, while the date picker is still the last entry.
  expect(opened.at(-1)?.params).toMatchObject({ maxDate: DateTime.now().toISODate() });
  await choose('Category', 'c2');
  await choose('Account', 'a2');
  const count = opened.length;
  await add();
  await waitFor(() => expect(opened).toHaveLength(count + 1));
  expect(opened.at(-1)?.params).toMatchObject({ title: 'Unable to add transaction' });
  expect(done).not.toHaveBeenCalled();

  // Only the direction changes before the second try, so the other fields must have survived the
  // failure.
  service.answer({ AddManualTransaction: { addManualTransaction: {} } });
  await fireEvent.press(screen.getByText('Money in'));
  await add();
  expect(await screen.findByText('Successfully added Flea market')).toBeOnTheScreen();
  expect(done).toHaveBeenCalledTimes(1);
  const input = {
    name: 'Flea market',
    date: '2026-03-05',
    transactionCategoryNodeId: 'c2',
    accountNodeId: 'a2',
    note: 'Two lamps',
  };
  // '$12.5' becomes 1250 cents for money out and -1250 for money in, and the spaces around the
  // name are gone.
  expect(service.requestsOf('AddManualTransaction')).toMatchObject([
    { variables: { input: { ...input, amount: 1250 } } },
    { variables: { input: { ...input, amount: -1250 } } },
  ]);
});

// `clientMutationId` ties retries together: an attempt that failed keeps its id, even after the
// form is closed and filled in again with the same values, while a purchase that the user confirms
// as another one gets a new id.
test('after a lost response, the same purchase is added twice only if the user confirms it', async () => {
  const open = async () => {
    const view = await renderScreen(
      withHeader((setNavigationOptions) => (
        <TransactionAddScreen onRequestClose={done} setNavigationOptions={setNavigationOptions} />
      )),
      {
        route: Route.AppModal_TransactionAdd,
        api: { TransactionAddScreenCategory: { viewer: {} } },
      },
    );
    await fireEvent.changeText(await screen.findByLabelText('Name'), 'Coffee');
    await fireEvent.changeText(screen.getByLabelText('Amount'), '$4.50');
    return view;
  };
  const add = () => fireEvent.press(screen.getByRole('button', { name: 'Add Transaction' }));
  const answer = (isRepeat: boolean) => ({
    AddManualTransaction: { addManualTransaction: { isRepeat } },
  });
  const first = await open();
  await add();
  await waitFor(() => expect(first.opened).toHaveLength(1));
  // A repeat reported while the same form retries counts as success: `done` runs and no further
  // alert opens.
  first.service.answer(answer(true));
  await add();
  await waitFor(() => expect(done).toHaveBeenCalledTimes(1));
  expect(first.opened).toHaveLength(1);

  first.service.answer({ AddManualTransaction: () => Promise.reject(new TypeError('Lost')) });
  await add();
  await waitFor(() => expect(first.opened).toHaveLength(2));
  await first.unmount();
  const second = await open();
  second.service.answer(answer(true));
  await add();
  // In a newly opened form, the same answer opens an alert instead, and `done` stays at one call.
  await waitFor(() => expect(second.opened).toHaveLength(1));
  expect(done).toHaveBeenCalledTimes(1);
  // Must be set before the alert is answered, because 'Add Another' sends the next request.
  second.service.answer(answer(false));
  expect((await answerAlert(second.opened, 'Add Another')).title).toBe('Already added');
  await waitFor(() => expect(done).toHaveBeenCalledTimes(2));

  const keysOf = ({ service }: typeof first) =>
    service
      .requestsOf('AddManualTransaction')
      .map(
        ({ variables }) => (variables['input'] as { clientMutationId: string }).clientMutationId,
      );
  const [firstTry, secondTry, lost] = keysOf(first);
  const [repeat, another] = keysOf(second);
  // The retry has the id of the first try, and the reopened form has the id of the lost one. That
  // leaves three distinct ids: the first purchase, the lost one and the confirmed extra one.
  expect([secondTry, repeat]).toEqual([firstTry, lost]);
  expect(new Set([firstTry, lost, another]).size).toBe(3);
});

const FILTERS = { accountIds: ['a2'], amount: { eqAmount: 1250 } };

test('the transaction export of a shared account is sent to the email address of the account’s owner', async () => {
  const { service } = await renderScreen(
    () => (
      <TransactionsExportSheet
        formArea="categoryScreen"
        transactionCategoryName="Groceries"
        initialFilters={FILTERS}
        onRequestClose={done}
      />
    ),
    {
      route: Route.AppModal_TransactionsExport,
      api: {
        UseCachedViewer: {
          viewer: {
            email: 'sam@example.com',
            organization: { primaryUser: { email: 'ana@example.com' } },
          },
        },
        SubmitExportRequest: new Error('No'),
      },
    },
  );
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Export' }));
  // The viewer and the organization's primary user have different addresses here, and the primary
  // user's must be shown.
  expect(await screen.findByText('ana@example.com')).toBeOnTheScreen();
  expect(screen.getByText(/of your Groceries transactions/)).toBeOnTheScreen();
  expect(screen.getByText('2 Applied')).toBeOnTheScreen();
  await send();
  await screen.findByText('We couldn’t send your export. Please try again.');
  service.answer({ SubmitExportRequest: { submitExportRequest: {} } });
  await send();
  // The form goes away on success, but the address is still shown.
  await waitFor(() => expect(screen.queryByText('Export Transactions')).not.toBeOnTheScreen());
  expect(screen.getByText('ana@example.com')).toBeOnTheScreen();
  // Index 1 is the retry. The exact amount of 1250 cents is sent as a range from 1250 to 1251.
  expect(service.requestsOf('SubmitExportRequest')[1]?.variables['input']).toMatchObject({
    accountNodeIds: ['a2'],
    minAmountCents: 1250,
    maxAmountCents: 1251,
  });
});

test('the user can report what is wrong with a transaction, and try again if that fails', async () => {
  const { service, opened } = await renderScreen(
    () => (
      <ReportDataIssueSheet
        transactionId="t1"
        shortName="Corner Cafe"
        category="Dining"
        onRequestClose={done}
      />
    ),
    {
      route: Route.AppModal_ReportDataIssueSheet,
      api: { ReportBadTransactionData: { reportBadTransactionData: { success: false } } },
    },
  );
  const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await fireEvent.press(screen.getByText('Not Dining'));
  await submit();
  // An answer with `success: false` is not a request error, yet it must be shown as a failure.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ title: 'Error Submitting Feedback' });
  service.answer({ ReportBadTransactionData: { reportBadTransactionData: { success: true } } });
  await fireEvent.changeText(screen.getByLabelText('Details (optional)'), 'It was a gym');
  await submit();
  expect(await screen.findByText('Thanks for your feedback!')).toBeOnTheScreen();
  // The reason was pressed only before the first try, so `categoryIsWrong` shows that the choice
  // outlasted the failure.
  expect(service.requestsOf('ReportBadTransactionData')[1]?.variables['input']).toMatchObject({
    transactionNodeId: 't1',
    categoryIsWrong: true,
    descriptionIsWrong: false,
    details: 'It was a gym',
  });
});
