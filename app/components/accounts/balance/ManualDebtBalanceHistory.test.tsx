/*
 * Drives the manual balance history through a rendered screen and a simulated service. The tests
 * set the first answer through open, press something in the list, and mostly call the callbacks in
 * the opened modal's parameters directly instead of operating the sheet or the alert. Before a
 * change that should succeed, the service gets both the mutation's answer and a new list, because
 * the component refetches after saving.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { OPTIMISTIC_NODE_ID } from '~/graphql/cache/OPTIMISTIC_NODE_ID';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { ManualDebtBalanceHistory } from './ManualDebtBalanceHistory';

// Skips the screen reader's announcement of a toast, because it would come only after the end of
// the test.
jest.mock('~/component-library/accessibility/announceForAccessibility', () => ({
  announceForAccessibility: () => {},
}));

/**
 * The answers are keyed by operation name, so this must match the name of the component's query.
 */
const QUERY = 'ManualDebtBalanceHistory';

const balance = (id: string, date: string, balanceCents: number | null) => ({
  __typename: 'AccountBalanceEdge',
  node: { __typename: 'AccountBalance', id, date, balanceCents },
});

const answer = (...edges: object[]) => ({
  node: {
    __typename: 'Account',
    id: 'a',
    balanceHistory: { __typename: 'AccountBalanceConnection', edges },
  },
});

/**
 * Amounts are in cents: 90,000 is displayed as $900.
 */
const april = balance('b4', '2024-04-05', 90_000);
const first = balance('b3', '2024-03-05', 100_000);

interface AmountSheet {
  entryId?: string;
  date: string;
  currentAmount: number;
  onSubmit: (date: string, valueCents: number) => Promise<void>;
}

/**
 * Waits for the heading, which appears only after the query has been answered.
 */
const open = async (...edges: object[]) => {
  const view = await renderScreen(() => <ManualDebtBalanceHistory accountNodeId="a" />, {
    route: Route.AccountScreen_Main,
    api: { [QUERY]: answer(...edges) },
  });
  await screen.findByText('History');
  // Reads the opened modals at call time, so it must be called after the press that opens one. The
  // type parameter is an unchecked cast.
  const lastOpened = <Params,>() => view.opened.at(-1)?.params as Params;
  return { ...view, lastOpened };
};

test('the user can edit a balance in the history, and try again if saving fails', async () => {
  const { service, opened, lastOpened } = await open(
    balance('b5', '2024-05-05', 0),
    april,
    first,
    balance('b2', '2024-02-05', null),
  );
  // April is compared with March: (90,000 - 100,000) / 100,000 is -10%.
  expect(screen.getByText('10% Decrease')).toBeOnTheScreen();
  // A balance of zero is a real record and must not be dropped like a null one.
  expect(screen.getByText('$0')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('April 2024'));
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_GrowUpdateAmount));
  const { entryId, date, currentAmount, onSubmit } = lastOpened<AmountSheet>();
  expect([entryId, date, currentAmount]).toEqual(['b4', '2024-04-05', 90_000]);

  service.answer({ UpdateManualAccountBalance: new Error('Busy') });
  // The rejection must reach the sheet, which stays open because of it, and not only trigger the
  // toast.
  await act(() => expect(onSubmit('2024-04-06', 80_000)).rejects.toThrow('Busy'));
  expect(await screen.findByText('Error updating balance entry')).toBeOnTheScreen();
  expect(screen.getByText('$900')).toBeOnTheScreen();

  service.answer({
    UpdateManualAccountBalance: { updateManualAccountBalance: { __typename: 'X' } },
    [QUERY]: answer(balance('b4', '2024-04-06', 80_000), first),
  });
  // The same callback must work a second time, as the sheet is still open after the failure.
  await act(() => onSubmit('2024-04-06', 80_000));
  expect(await screen.findByText('$800')).toBeOnTheScreen();
  expect(service.requestsOf('UpdateManualAccountBalance').at(-1)?.variables['input']).toEqual({
    accountBalanceNodeId: 'b4',
    date: '2024-04-06',
    valueCents: 80_000,
  });
});

test('a balance is deleted once the user confirms, but the oldest one cannot be deleted', async () => {
  const { service, opened, lastOpened } = await open(april, first);
  // The oldest record's icon has no label, so this lookup finds nothing.
  expect(screen.queryByLabelText('Delete balance of March 2024')).toBeNull();
  await userEvent.press(screen.getByLabelText('Delete balance of April 2024'));
  await waitFor(() => expect(opened).toHaveLength(1));
  const { title, canClose, buttons = [] } = lastOpened<AlertParams>();
  expect([title, canClose]).toEqual(['Delete balance?', false]);
  // Calls the first button, Delete, before the service has been given an answer for the mutation.
  // This attempt is expected to fail and to leave the row in place.
  await act(async () => buttons[0]?.onPress?.());
  expect(await screen.findByText('Error deleting balance entry')).toBeOnTheScreen();
  expect(screen.getByText('April 2024')).toBeOnTheScreen();

  service.answer({
    DeleteManualAccountBalance: { deleteManualAccountBalance: { __typename: 'X' } },
    [QUERY]: answer(first),
  });
  await act(async () => buttons[0]?.onPress?.());
  await waitFor(() => expect(screen.queryByText('April 2024')).toBeNull());
  // March is now the only record, with no earlier balance to compare it with.
  expect(screen.getByText('Initial balance')).toBeOnTheScreen();
  expect(service.requestsOf('DeleteManualAccountBalance').at(-1)?.variables).toMatchObject({
    input: { accountBalanceNodeId: 'b4' },
  });
});

test("a new balance starts with today's date and $0, and is listed once it is saved", async () => {
  const { service, opened, lastOpened } = await open(first);
  await userEvent.press(screen.getByText('Update balance'));
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_GrowUpdateAmount));
  const { date, currentAmount, onSubmit } = lastOpened<AmountSheet>();
  expect([date, currentAmount]).toEqual([DateTime.now().toISODate(), 0]);

  service.answer({
    CreateManualAccountBalance: { createManualAccountBalance: {} },
    [QUERY]: answer(april, first),
  });
  await act(() => onSubmit('2024-04-05', 90_000));
  expect(await screen.findByText('April 2024')).toBeOnTheScreen();
  // Creating sends the account's id, while updating and deleting send the balance's id.
  expect(service.requestsOf('CreateManualAccountBalance')[0]?.variables['input']).toEqual({
    accountNodeId: 'a',
    date: '2024-04-05',
    valueCents: 90_000,
  });
});

test('a balance cannot be edited or deleted until the service has saved it', async () => {
  const { opened } = await open(balance(OPTIMISTIC_NODE_ID, '2024-04-05', 1), first);
  expect(screen.queryByLabelText('Delete balance of April 2024')).toBeNull();
  // April is pressed first: if it opened a sheet, there would be two modals, and the first would
  // carry the April date.
  await userEvent.press(screen.getByText('April 2024'));
  await userEvent.press(screen.getByText('March 2024'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ date: '2024-03-05' });
});
