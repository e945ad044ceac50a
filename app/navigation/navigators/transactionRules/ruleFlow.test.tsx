/*
 * Drives the whole rule flow through its visible controls against a scripted API. `api` sets the
 * first answers, where an `Error` makes a request fail, and `service.answer` replaces them midway
 * so that a retry can succeed. Pickers and alerts are recorded in `opened`, and the tests act on
 * them by calling the callbacks in their params. The steps build on one another, because the
 * request checked at the end contains what the earlier steps entered.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { defaultRuleState } from '~/models/transactionRules/RuleState';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { TransactionRuleUnifiedFlowNavigator } from './TransactionRuleUnifiedFlowNavigator';

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

const account = (id: string, name: string) => ({
  node: { id, name, number: '1234', institution: { id: 'i1', name: 'Acme Bank' } },
});
/**
 * `id` belongs to the service, not to the name, and returns as `serviceIdIs` in the saved rule.
 */
const found = (name: string, numTransactions: number, id: string) => ({
  node: { name, numTransactions, service: { id, name: 'Gym' } },
});

test('the user can still save a transaction rule after failed requests and a warning about a duplicate', async () => {
  const onSave = jest.fn();
  const { service, opened } = await renderScreen(TransactionRuleUnifiedFlowNavigator, {
    route: Route.AppModal_TransactionRulesUnifiedFlow,
    params: { onSave, transactionId: 't1' },
    api: {
      TransactionNameIsSearchUnifiedFlow: new Error('No'),
      AccountsFilterListUnifiedFlow: {
        viewer: { allAccounts: { edges: [account('a1', 'Checking'), account('a2', 'Joint')] } },
      },
      TransactionsMatchingRule: { viewer: { ruleTransactions: { numMatchingTransactions: 1 } } },
      DuplicateMatchRulesTransactionRule: {
        viewer: { duplicateMatchRulesTransactionRule: { id: 'r9' } },
      },
      SaveTransactionRule: new Error('No'),
    },
  });
  // Screens lower in the stack may have a button of the same name, so the last match is taken as
  // the one on top.
  const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  const toggle = async (name: string) =>
    fireEvent.press(await screen.findByRole('switch', { name }, PATIENT));
  // Notes the count before the press and waits for exactly one more entry. Reading the last entry
  // immediately could return the previous picker and call the wrong `onChange`.
  const choose = async (field: string, value: string) => {
    const count = opened.length;
    await fireEvent.press(await screen.findByText(field, {}, PATIENT));
    await waitFor(() => expect(opened).toHaveLength(count + 1));
    const { onChange } = opened.at(-1)!.params as { onChange: (value: string) => void };
    await act(async () => onChange(value));
  };
  // Waits until the newest entry has this title, then returns its buttons so that a test can count
  // or press them.
  const alerted = async (title: string) => {
    await waitFor(() => expect(opened.at(-1)?.params).toMatchObject({ title }));
    return (opened.at(-1)!.params as Required<AlertParams>).buttons;
  };

  await fireEvent.press(await screen.findByText('If the transaction...', {}, PATIENT));
  await toggle('Name');
  await choose('If the transaction name', 'EQ');
  await fireEvent.changeText(screen.getByPlaceholderText('Search your transactions'), 'gym');
  await screen.findByText('The search didn’t work just now.', {}, PATIENT);
  // The same request now succeeds, so 'Try again' must send it anew.
  service.answer({
    TransactionNameIsSearchUnifiedFlow: {
      viewer: {
        transactionRulesNameIsSearchResults: {
          numResults: 2,
          transactionNameIsSearchResults: {
            edges: [found('Gym East', 1, 's1'), found('Gym West', 4, 's2')],
          },
        },
      },
    },
  });
  await press('Try again');
  await fireEvent.press(await screen.findByText('Gym West'));
  await press('Done');

  await toggle('Account');
  await choose('Account is', 'a2');
  await press('Done');

  await toggle('Amount');
  await choose('Transaction type is', 'debit');
  await choose('Amount is', 'greaterThan');
  await fireEvent.changeText(screen.getByLabelText(/greater than/), '$99');
  await choose('Amount is', 'between');
  // Switching the kind of comparison clears the old amount, so the 99 dollars must not carry over
  // into the range.
  expect(screen.getByLabelText(/greater than/)).toHaveDisplayValue('');
  await fireEvent.changeText(screen.getByLabelText(/greater than/), '$50');
  // The minimum of 50 is above the maximum of 12.50, which triggers the message. Lowering the
  // minimum to 12.25 makes the range valid.
  await fireEvent.changeText(screen.getByLabelText(/less than/), '$12.5');
  expect(screen.getByText('The first amount must not be more than the second.')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText(/greater than/), '$12.25');
  // Selects the current values again, which must not clear the entered amounts.
  await choose('Transaction type is', 'debit');
  await choose('Amount is', 'between');
  await press('Done');

  await toggle('Date');
  await choose('Posted date is after', '2026-03-05');
  await press('Done');

  await toggle('Rename Transactions');
  await fireEvent.changeText(
    await screen.findByLabelText('Transaction Name', {}, PATIENT),
    'Sport',
  );
  await press('Save');

  await press('Continue');
  // The warning is left unanswered. The test changes the rule and continues again instead.
  expect(await alerted('You already have this rule')).toHaveLength(2);
  service.answer({ DuplicateMatchRulesTransactionRule: { viewer: {} } });
  // Switches the date filter off again, which is why `postedDateBetween` is null in the saved
  // rule.
  await toggle('Date');
  await press('Continue');
  await screen.findByText('1 matching transaction', {}, PATIENT);
  await press('Save Rule');
  await alerted('Unable to save rule');
  // A failed save must not tell the caller that the rule was saved.
  expect(onSave).not.toHaveBeenCalled();
  service.answer({
    SaveTransactionRule: { saveTransactionRule: { transactionRule: { id: 'r1' } } },
  });
  await press('Save Rule');
  expect(await screen.findByText('Your rule was saved.')).toBeOnTheScreen();
  expect(onSave).toHaveBeenCalledTimes(1);
  // The amounts are sent in cents: '$12.25' becomes 1225 and '$12.5' becomes 1250. 'Joint' is sent
  // as its ID 'a2', and 'debit' decides that the range goes into `amountDebitBetween`.
  const v1 = {
    transactionNameIs: 'Gym West',
    serviceIdIs: 's2',
    accountIdIsIn: ['a2'],
    amountDebitBetween: {
      min: { value: 1225, inclusive: true },
      max: { value: 1250, inclusive: true },
    },
    postedDateBetween: null,
  };
  const input = {
    id: null,
    transactionId: 't1',
    matchRules: { v1 },
    customName: 'Sport',
    ignoredFrom: null,
  };
  // An array in `toMatchObject` must match in length too, so this proves that there were exactly
  // two requests and that the retry sent the same input as the failed one.
  expect(service.requestsOf('SaveTransactionRule')).toMatchObject([
    { variables: { input } },
    { variables: { input } },
  ]);
}, 60_000);

test('deleting a rule needs a confirmation, and the rule stays if the deletion fails', async () => {
  const { service, opened } = await renderScreen(TransactionRuleUnifiedFlowNavigator, {
    route: Route.AppModal_TransactionRulesUnifiedFlow,
    params: { rule: { ...defaultRuleState, id: 'r7' } },
    api: {
      EditedRule: { rule: { __typename: 'TransactionRule', id: 'r7' } },
      DestroyTransactionRule: new Error('No'),
    },
  });
  await fireEvent.press(await screen.findByText('Delete Rule', {}, PATIENT));
  await waitFor(() => expect(opened).toHaveLength(1));
  // Opening the alert alone must not send a request.
  expect(service.requestsOf('DestroyTransactionRule')).toEqual([]);
  const [remove] = (opened[0]!.params as Required<AlertParams>).buttons;
  // Calls the alert's first button directly and awaits it, so the failed request has been handled
  // before the next check.
  await act(async () => {
    await remove?.onPress?.();
  });
  await waitFor(() => expect(opened[1]?.params).toMatchObject({ title: 'Unable to delete rule' }));
  expect(screen.queryByText('Your rule was deleted.')).not.toBeOnTheScreen();
  service.answer({ DestroyTransactionRule: { destroyTransactionRule: { deletedId: 'r7' } } });
  // Presses the button of the first alert once more, now that the API accepts the deletion.
  await act(async () => {
    await remove?.onPress?.();
  });
  expect(await screen.findByText('Your rule was deleted.')).toBeOnTheScreen();
  // Index 1 is the second request, as the failed attempt was recorded at index 0.
  expect(service.requestsOf('DestroyTransactionRule')[1]?.variables).toMatchObject({
    input: { id: 'r7' },
  });
});
