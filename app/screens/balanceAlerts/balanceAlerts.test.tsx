/*
 * Runs the balance alert modal through its navigator with scripted API answers, and checks what
 * the user sees and which input each mutation receives. The tests share the account fixtures and
 * the helpers `open`, `press` and `isClosed`. They cover creating, editing and deleting, including
 * failed requests that must not lose the user's choices.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { BalanceAlertNavigator } from '~/navigation/navigators/balanceAlerts/BalanceAlertNavigator';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';

// With the automatic mock, closing the modal is only recorded, which is what `isClosed` looks for.
jest.mock('~/navigation/helpers/closeAppModal');
// Disables the announcement of toasts to screen readers, because it would come only after the test
// has ended.
jest.mock('~/component-library/accessibility/announceForAccessibility', () => ({
  announceForAccessibility: () => {},
}));

// Without this, a close recorded by one test would satisfy `isClosed` in the next and break the
// check that the modal stayed open.
beforeEach(() => jest.clearAllMocks());

/**
 * Derives the visible texts from the id, so `card` appears as “Bank card” and “Account card 1234”.
 * `changes` is spread last and therefore overrides the defaults.
 */
const account = (id: string, customType: string, changes: object = {}) => ({
  __typename: 'Account',
  id,
  _id: id,
  enabled: true,
  customType,
  source: 'plaid',
  number: '1234',
  name: `Account ${id}`,
  institution: {
    __typename: 'Institution',
    id: `bank-${id}`,
    name: `Bank ${id}`,
    short_name: id,
    icon_url: null,
    light_color: null,
    primary_color: null,
  },
  ...changes,
});

/**
 * Wraps accounts in the connection shape that the account queries return, and keeps their order,
 * on which the preselection test depends.
 */
const viewerWith = (...accounts: object[]) => ({
  viewer: {
    __typename: 'User',
    id: 'u1',
    allAccounts: {
      __typename: 'AccountConnection',
      edges: accounts.map((node) => ({ __typename: 'AccountEdge', node })),
    },
  },
});

/**
 * This account and `imported` are checking accounts that must not be offered: one is disabled, the
 * other has a CSV source.
 */
const hidden = account('hidden', 'checking', { enabled: false });
const card = account('card', 'credit');
const imported = account('imported', 'checking', { source: 'applesavings_csv' });
/**
 * Has no number, so its description is just “Account checking”.
 */
const checking = account('checking', 'checking', { number: null });
const second = account('second', 'checking');
const nest = account('nest', 'saving');

/**
 * The same accounts answer both the form's query and the picker's. `api` is spread last, so a test
 * can replace an answer, for example with an error.
 */
const open = (params: object, accounts: object[], api: ApiAnswers = {}) =>
  renderScreen(BalanceAlertNavigator, {
    route: Route.AppModal_BalanceAlert,
    params,
    api: {
      BalanceAlertCreate: viewerWith(...accounts),
      BalanceAlertSelectAccount: viewerWith(...accounts),
      AddBalanceAlert: { addBalanceAlert: { clientMutationId: null } },
      ...api,
    },
  });

/**
 * Waits, because the modal closes only after the request has been answered.
 */
const isClosed = () =>
  waitFor(() =>
    expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_BalanceAlert, expect.any(String)),
  );
/**
 * `getByText` throws if the text is missing or appears twice, so a press also checks that its
 * target is unique.
 */
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text));

test('a new balance alert preselects the first checking account, even if other accounts precede it', async () => {
  const { service } = await open({ mode: 'create' }, [
    hidden,
    imported,
    card,
    nest,
    checking,
    second,
  ]);
  expect(await screen.findByText('Bank checking')).toBeOnTheScreen();
  expect(screen.getByText('Account checking')).toBeOnTheScreen();
  await press('Save alert');
  await isClosed();
  // The defaults of a new alert: below 10,000 cents, which the form shows as $100.00, and active.
  expect(service.requestsOf('AddBalanceAlert')[0]?.variables['input']).toEqual({
    accountId: 'checking',
    direction: 'below',
    amount: 10_000,
    active: true,
  });
});

test('if saving a new balance alert fails, the next attempt saves all of the user’s choices', async () => {
  const { service, opened } = await open({ mode: 'create' }, [hidden, imported, card, checking], {
    AddBalanceAlert: new Error('No'),
  });
  await screen.findByText('Bank checking');
  await press('Bank checking');
  expect(await screen.findByText('Credit Card')).toBeOnTheScreen();
  // No savings account was passed, so the picker must leave out that group's header.
  expect(screen.queryByText('Savings')).toBeNull();
  expect(screen.queryByText('Bank hidden')).toBeNull();
  expect(screen.queryByText('Bank imported')).toBeNull();
  await press('Bank card');

  await waitFor(() => expect(screen.getByText('Account card 1234')).toBeOnTheScreen());
  await press('goes below');
  await screen.findByText('Choose balance direction');
  await press('Above');

  await screen.findByText('goes above');
  await press('$100.00');
  const amount = await screen.findByLabelText('Amount');
  // The pattern accepts $100 with or without cents.
  screen.getByDisplayValue(/^\$100/);
  // An empty field must show the message and keep the page open, so the next lines can correct the
  // amount on the same page.
  await fireEvent.changeText(amount, '');
  await press('Save amount');
  expect(await screen.findByText('Please enter an amount.')).toBeOnTheScreen();
  await fireEvent.changeText(amount, '$12.34');
  await press('Save amount');

  // When the user opens the amount page again, it shows $12.34, not the original $100.
  await press('$12.34');
  // Zero is a valid amount, unlike an empty field. It must reach the request as 0 and not be
  // replaced by a default.
  await fireEvent.changeText(await screen.findByDisplayValue('$12.34'), '$0');
  await press('Save amount');
  await screen.findByText('$0');
  await fireEvent.press(screen.getByLabelText('Active'));
  await press('Save alert');
  // The failure opens an alert, while the form stays open behind it.
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual([Route.AppModal_Alert]));
  expect(closeAppModal).not.toHaveBeenCalled();

  // From here on the same request succeeds, so the second attempt can use the form as the failure
  // left it.
  service.answer({ AddBalanceAlert: { addBalanceAlert: { clientMutationId: null } } });
  await press('Save alert');
  await isClosed();
  // Index 1 is the second attempt. Each value differs from its default, which shows that none was
  // reset.
  expect(service.requestsOf('AddBalanceAlert')[1]?.variables['input']).toEqual({
    accountId: 'card',
    direction: 'above',
    amount: 0,
    active: false,
  });
});

test('a user without an eligible account cannot create a balance alert', async () => {
  // One account is disabled and the other is of a kind without alerts, so nothing is left to
  // preselect.
  await open({ mode: 'create' }, [hidden, account('loan', 'loan')]);
  expect(await screen.findByText('No Eligible Account')).toBeOnTheScreen();
  await isClosed();
});

/**
 * `null` stands for an alert that no longer exists.
 */
const stored = (balanceAlert: object | null): ApiAnswers => ({
  BalanceAlertEdit: { balanceAlert },
});
/**
 * Its direction, amount and active state differ from the defaults of a new alert, so a test would
 * notice if the form fell back to those.
 */
const alert = {
  __typename: 'BalanceAlert',
  id: 'a1',
  account: checking,
  direction: 'above',
  amount: 5000,
  active: false,
};
const edit = { mode: 'edit', balanceAlertId: 'a1' };

test('if a balance alert cannot be deleted, the form keeps the user’s unsaved changes', async () => {
  const { service, opened } = await open(edit, [], {
    ...stored(alert),
    DeleteBalanceAlert: new Error('No'),
  });
  await screen.findByText('goes above');
  await press('goes above');
  await screen.findByText('Choose balance direction');
  await press('Below');
  await screen.findByText('goes below');

  await press('Delete');
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual([Route.AppModal_Alert]));
  // “Below” was chosen but never saved. The stored alert still says “above”, so this text can only
  // come from the form's own state.
  expect(await screen.findByText('goes below')).toBeOnTheScreen();

  service.answer({ DeleteBalanceAlert: { deleteBalanceAlert: { deletedId: 'a1' } } });
  await fireEvent.press(await screen.findByText('Delete'));
  await isClosed();
  // The message is for an alert that was already gone when the form opened, not for one the user
  // has just deleted here.
  expect(screen.queryByText('This alert was deleted.')).toBeNull();
});

test('changing only the account of a balance alert keeps its other values', async () => {
  const { service } = await open(edit, [checking, card, nest], {
    ...stored(alert),
    UpdateBalanceAlert: { updateBalanceAlert: { balanceAlert: null } },
  });
  await screen.findByText('goes above');
  await press('Bank checking');
  await screen.findByText('Credit Card');
  // `getByText` throws if a text is missing, so the loop needs no `expect`.
  for (const text of ['Savings', 'Bank nest']) screen.getByText(text);
  await press('Bank card');
  await screen.findByText('Account card 1234');
  await press('Save alert');
  await isClosed();
  // Only `accountId` changes; the other values are those of the stored alert.
  expect(service.requestsOf('UpdateBalanceAlert')[0]?.variables['input']).toEqual({
    id: 'a1',
    accountId: 'card',
    direction: 'above',
    amount: 5000,
    active: false,
  });
});

test('the form of a deleted balance alert shows a message and closes', async () => {
  await open(edit, [], stored(null));
  expect(await screen.findByText('This alert was deleted.')).toBeOnTheScreen();
  await isClosed();
});
