/*
 * Tests the Apple account screens through their navigator, from the opening parameters to the
 * texts on screen and the requests sent. `open` renders the navigator with the default answers in
 * `api`, which a test can replace by operation name. The returned `service` records requests and
 * accepts new answers, so the retry tests let an operation fail, change its answer and then press
 * the button. The upload and `closeAppModal` are mocked, so tests can count uploads and check
 * which screens were closed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { uploadFilesToS3 } from '~/mutations/uploads/uploadFilesToS3';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { AppleCardNavigator } from '~/navigation/navigators/linking/AppleCardNavigator';
import { documentPicker } from '~/platform/documentPicker/documentPicker.fake';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';

jest.mock('~/mutations/uploads/uploadFilesToS3');
jest.mock('~/navigation/helpers/closeAppModal');

const upload = jest.mocked(uploadFilesToS3);
/**
 * Called without names, it gives the result of a canceled upload, for which the hook finds no
 * first name and throws.
 */
const uploaded = (...names: string[]) => ({ remoteUrls: [], uploadedFileNames: names });

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps prepared answers, so the reset is needed to drop a
  // one-time answer that an earlier test did not use up.
  upload.mockReset().mockResolvedValue(uploaded('1-2.csv'));
});

/**
 * Derives the connection's ID from the account's: `account('appleSavings')` has the connection
 * `appleSavings-connection`, which the test of `onSuccess` expects.
 */
const account = (id: string) => ({
  account: {
    __typename: 'Account',
    id,
    masterAccount: { __typename: 'MasterAccount', id: `${id}-connection` },
  },
});

/**
 * Carries the service's error code in `name`, and in `message` the words that the page may show.
 */
const refusal = (code: string, message = 'Words of the service') =>
  Object.assign(new Error(message), { name: code });

const imported = {
  importAppleCardTransactions: { importId: 'i1', statementMonth: '2026-02-01' },
};

const api: ApiAnswers = {
  CreateAppleCardAccount: { createAppleCardAccount: account('card') },
  // Uses the requested account type as the account's ID, so that `accountId` in a later request
  // reveals which type was asked for.
  CreateAppleAccount: ({ input }) => ({
    createAppleAccount: account((input as { appleAccountType: string }).appleAccountType),
  }),
  ImportAppleCardTransactions: imported,
  AppleCardImportTransactionsList: {
    viewer: {
      __typename: 'User',
      id: 'u1',
      transactions: { __typename: 'TransactionConnection', edges: [] },
    },
  },
};

/**
 * The test's own values are spread last, so they win over the default product and over default
 * answers with the same operation name.
 */
const open = (params: object, answers: ApiAnswers = {}) =>
  renderScreen(AppleCardNavigator, {
    route: Route.AppModal_AppleCard,
    params: { product: 'appleCard', ...params },
    api: { ...api, ...answers },
  });

const statement = { mode: 'import', fileUri: 'file:///a.csv' };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// The two products create their accounts through different operations. The first always answers
// `card`, the second repeats the requested type, so importing into the wrong account would show up
// in `accountId`.
test.each([
  ['appleCard', 'card'],
  ['appleSavings', 'appleSavings'],
])(
  'a statement for the product “%s” is imported into the account of that product',
  async (product, accountId) => {
    const edges = [{ node: { id: 't', shortName: 'Cafe', longName: 'Cafe' } }];
    const { service } = await open(
      { ...statement, product },
      { AppleCardImportTransactionsList: { viewer: { transactions: { edges } } } },
    );
    // One edge gives the singular “Transaction” and, because the list is not empty, a header with
    // the month: `2026-02-01` appears as “February 2026”.
    expect(await screen.findByText('1 Transaction Imported')).toBeOnTheScreen();
    screen.getByText(/^Apple (Card|Savings) - February 2026$/);
    screen.getByText('Cafe');
    expect(upload).toHaveBeenCalledWith('applecard', [{ format: 'csv', uri: 'file:///a.csv' }]);
    const [request] = service.requestsOf('ImportAppleCardTransactions');
    expect(request?.variables['input']).toEqual({
      accountId,
      fileId: '1-2.csv',
      overwriteExisting: false,
    });
  },
);

const unexpected = 'Something unexpected happened...';

// The first two codes have entries of their own and let the user choose another statement. The
// third has none, so it gets the general message and the button for leaving.
test.each([
  ['APPLE_CARD_INVALID_CSV', unexpected, /something is wrong with the statement/, 'Choose another'],
  ['APPLE_CARD_CSV_EMPTY', unexpected, /is empty/, 'Choose another'],
  ['INTERNAL_SERVER_ERROR', unexpected, /We ran into an error/, 'Do this later'],
])(
  'the import error %s is explained with its own message',
  async (code, title, message, secondary) => {
    const { service } = await open(statement, { ImportAppleCardTransactions: refusal(code) });
    expect(await screen.findByText(title)).toBeOnTheScreen();
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(screen.getByText(secondary)).toBeOnTheScreen();

    service.answer({ ImportAppleCardTransactions: imported });
    await press('Try again');
    expect(await screen.findByText('0 Transactions Imported')).toBeOnTheScreen();
    // The retry imports the file that is already uploaded, so the number of uploads stays at one.
    expect(upload).toHaveBeenCalledTimes(1);
  },
);

test('a statement that was imported before is replaced only if the user agrees', async () => {
  const { service } = await open(statement, {
    ImportAppleCardTransactions: refusal('APPLE_CARD_TRANSACTIONS_ALREADY_EXIST'),
  });
  expect(await screen.findByText("We've seen this statement before...")).toBeOnTheScreen();
  // This error shows the message of the service, unlike the errors above, whose texts are fixed in
  // the app.
  expect(screen.getByText('Words of the service')).toBeOnTheScreen();

  service.answer({ ImportAppleCardTransactions: imported });
  await press('Yes, replace');
  await screen.findByText('0 Transactions Imported');
  const sent = service.requestsOf('ImportAppleCardTransactions').map(({ variables }) => variables);
  // Both requests name the same file. Only the flag changes, from false to true, once the user has
  // agreed.
  expect(sent).toMatchObject([
    { input: { fileId: '1-2.csv', overwriteExisting: false } },
    { input: { fileId: '1-2.csv', overwriteExisting: true } },
  ]);
  expect(upload).toHaveBeenCalledTimes(1);
});

// In these three cases there is never an uploaded file name, so no import may be requested.
test.each([
  ['the page opens without a file', { fileUri: undefined }, () => {}],
  ['the upload fails', {}, () => void upload.mockRejectedValueOnce(new Error('offline'))],
  ['the upload is canceled', {}, () => void upload.mockResolvedValueOnce(uploaded())],
])('the import of an Apple Card statement shows an error if %s', async (_, params, prepare) => {
  // Has to run before the page is rendered, because the upload starts as soon as the page opens.
  prepare();
  const { service } = await open({ ...statement, ...params });
  expect(await screen.findByText(unexpected)).toBeOnTheScreen();
  expect(service.requestsOf('ImportAppleCardTransactions')).toEqual([]);
  await press('Do this later');
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_AppleCard, expect.any(String));
});

// Without both values the list could not be loaded or labeled, so `importInto` treats such an
// answer as a failure.
test.each([
  ['an import ID', { importId: null, statementMonth: '2026-02-01' }],
  ['a month', { importId: 'i1', statementMonth: null }],
])(
  'if the response to a statement import lacks %s, the page shows an error instead of staying empty',
  async (_, answer) => {
    const ImportAppleCardTransactions = { importAppleCardTransactions: answer };
    await open(statement, { ImportAppleCardTransactions });
    expect(await screen.findByText(unexpected)).toBeOnTheScreen();
  },
);

test('if the imported transactions fail to load, the user can load them without a second import', async () => {
  // Keeps the errors that this test provokes out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { service } = await open(statement, {
    AppleCardImportTransactionsList: refusal('INTERNAL_SERVER_ERROR'),
  });
  await screen.findByText('This page didn’t load');
  service.answer(api);
  await press('Try again');
  expect(await screen.findByText('0 Transactions Imported')).toBeOnTheScreen();
  // Trying again loads only the list. Repeating the import would make this two requests.
  expect(service.requestsOf('ImportAppleCardTransactions')).toHaveLength(1);
});

test('a statement that is chosen in the Apple Savings instructions is imported for Apple Savings', async () => {
  const { opened } = await open({
    mode: 'import-instructions',
    product: 'appleSavings',
    fromConnectAccount: false,
  });
  await screen.findByText('Import Apple Savings statements');
  await press('Choose a statement');
  // The picker has no scripted file yet, so the first press must leave the instructions open.
  expect(closeAppModal).not.toHaveBeenCalled();

  const file = { uri: 'file:///b.csv', name: 'b.csv', mimeType: 'text/csv', size: 9 };
  documentPicker.script({ pick: async () => [file] });
  await press('Choose a statement');
  await waitFor(() =>
    expect(opened).toEqual([
      expect.objectContaining({
        name: Route.AppModal_AppleCard,
        params: { mode: 'import', fileUri: 'file:///b.csv', product: 'appleSavings' },
      }),
    ]),
  );
  // Once a file is chosen, the instructions are closed first and the bank picker second.
  expect(jest.mocked(closeAppModal).mock.calls.map(([route]) => route)).toEqual([
    Route.AppModal_AppleCard,
    Route.AppModal_ConnectAccount,
  ]);
});

test('if the Apple Card account cannot be created, the page stays open, and the user can try again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { service } = await open(
    { mode: 'connect' },
    { CreateAppleCardAccount: refusal('INTERNAL_SERVER_ERROR') },
  );
  await press('Apple Card');
  await screen.findByText('This page didn’t load');
  await press('Try again');
  await screen.findByText('Enable Apple Card');
  // “Try again” only brings the page back. A second account request would need another press on
  // the product's button.
  expect(service.requestsOf('CreateAppleCardAccount')).toHaveLength(1);
  expect(closeAppModal).not.toHaveBeenCalled();
});

test('connecting Apple Savings creates an account and passes its connection to `onSuccess`', async () => {
  const onSuccess = jest.fn();
  const { service } = await open({ mode: 'connect', product: 'appleSavings', onSuccess });
  await screen.findByText('Enable Apple Savings');
  // Fake timers check the delay without waiting for it: 2900 ms after the press `onSuccess` has
  // not been called, and at 3100 ms it has.
  jest.useFakeTimers();
  await press('Apple Savings');
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(service.requestsOf('CreateAppleAccount')).toHaveLength(1);
  expect(onSuccess).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(200));
  jest.useRealTimers();
  expect(onSuccess).toHaveBeenCalledWith({ masterAccountId: 'appleSavings-connection' });
  expect(jest.mocked(closeAppModal).mock.calls).toEqual([
    [Route.AppModal_ConnectAccount],
    [Route.AppModal_AppleCard, expect.any(String)],
  ]);
});
