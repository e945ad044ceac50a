/*
 * Tests that saving a rule creates or updates the right one, whatever the timing of the responses,
 * and that the preview and the messages match the outcome. The rule state lives outside the
 * confirm screen, so helper buttons next to the screen can change it as other steps of the flow
 * would. The fake service records each request, and the tests compare the rule ids in those
 * requests: null creates a rule, and an id updates it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useReducer } from 'react';
import { Button, Toast } from '~/component-library';
import { defaultRuleState } from '~/models/transactionRules/RuleState';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { useTransactionRulesState } from './useTransactionRulesState';
import { ManageTransactionRuleConfirmScreen } from './ManageTransactionRuleConfirmScreen';

/** Lets the test go back and change the name, or close the flow and start another rule. */
function Flow() {
  const { setNameFilter, setRule } = useTransactionRulesState();
  // The count is the key of the screen. A new key mounts a fresh screen, as if the user had left
  // and come back, so its busy state is gone while the rule state remains.
  const [visit, reopen] = useReducer((count: number) => count + 1, 0);
  const changeAndReopen = (change: () => void) => () => {
    change();
    reopen();
  };
  return (
    <>
      <Button
        label="Change name"
        onPress={changeAndReopen(() => setNameFilter({ val: 'Gym', op: 'EQ' }))}
      />
      <Button
        label="Start another rule"
        onPress={changeAndReopen(() => setRule(defaultRuleState))}
      />
      <ManageTransactionRuleConfirmScreen key={visit} onConfirm={() => undefined} />
    </>
  );
}

// Each choice runs with the first response arriving either before the choice or after the second
// press on "Save Rule". "Change name" must reuse the id in both orders, and "Start another rule"
// must never inherit it.
test.each([
  ['Change name', false, 'rule_1'],
  ['Change name', true, 'rule_1'],
  ['Start another rule', false, null],
  ['Start another rule', true, null],
])(
  'saving a rule a second time creates another rule only after “Start another rule” (case %#)',
  async (choice, isAnsweredFirst, savedAs) => {
    // Keeps the response open until `respond` is called. Both saves receive this same promise, so
    // the second one is answered as soon as the first has been.
    const answer = Promise.withResolvers<object>();
    const { service } = await renderScreen(Flow, {
      route: Route.TransactionRuleUnifiedFlow_Confirm,
      api: {
        TransactionsMatchingRule: {
          viewer: {
            __typename: 'User',
            id: 'user',
            ruleTransactions: { numMatchingTransactions: 0, transactions: { edges: [] } },
          },
        },
        SaveTransactionRule: () => answer.promise,
      },
    });
    const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
    const saved = () => service.requestsOf('SaveTransactionRule').map(({ variables }) => variables);
    const respond = () =>
      act(async () =>
        answer.resolve({
          saveTransactionRule: { transactionRule: { __typename: 'TransactionRule', id: 'rule_1' } },
        }),
      );

    // Starts from the default rule, which has no id, so the first save must send null.
    await press('Start another rule');
    await screen.findByText('No transactions match yet');
    await press('Save Rule');
    await waitFor(() => expect(saved()).toHaveLength(1));
    if (isAnsweredFirst) await respond();
    await press(choice);
    await press('Save Rule');
    // After "Change name", the second save is still waiting for the first one here, and its
    // request goes out only once the id is known. After "Start another rule", there is nothing to
    // wait for.
    if (!isAnsweredFirst) await respond();
    await waitFor(() => expect(saved()).toHaveLength(2));
    expect(saved()).toMatchObject([{ input: { id: null } }, { input: { id: savedAs } }]);
  },
);

// The service has no answer for the first save, so the app cannot tell whether the rule was
// stored. The next save then sends two requests: the unchanged first one again, to learn the id,
// and the changed rule with that id. Together with the lost one, that makes three.
test('changing a new rule after a lost response updates that rule instead of creating another one', async () => {
  const { service, opened } = await renderScreen(Flow, {
    route: Route.TransactionRuleUnifiedFlow_Confirm,
    api: {
      TransactionsMatchingRule: {
        viewer: { ruleTransactions: { numMatchingTransactions: 0, transactions: { edges: [] } } },
      },
    },
  });
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  await press('Start another rule');
  await screen.findByText('No transactions match yet');
  await press('Save Rule');
  await waitFor(() => expect(opened).toHaveLength(1));
  service.answer({
    SaveTransactionRule: { saveTransactionRule: { transactionRule: { id: 'rule_1' } } },
  });
  await press('Change name');
  await press('Save Rule');
  const saved = () => service.requestsOf('SaveTransactionRule').map(({ variables }) => variables);
  await waitFor(() => expect(saved()).toHaveLength(3));
  const [lost, again, changed] = saved();
  // The repeated request must equal the lost one. If it already had the new name, it would no
  // longer be the same save.
  expect(again).toEqual(lost);
  expect(changed).toMatchObject({ input: { id: 'rule_1' } });
});

test('before a rule is saved, the user sees how it will change each matching transaction', async () => {
  jest.spyOn(Toast, 'show').mockImplementation();
  const onConfirm = jest.fn();
  // Amounts are in cents, and a positive one is money spent: 1234 shows as $12.34, and -500 as
  // +$5.00.
  const charge = (id: string, amount: number, shortName: string) => ({
    node: { id, amount, shortName, date: '2020-03-05' },
  });
  function Confirm() {
    const { setRenameUpdate } = useTransactionRulesState();
    return (
      <>
        <Button label="Rename" onPress={() => setRenameUpdate('Gym')} />
        <ManageTransactionRuleConfirmScreen onConfirm={onConfirm} />
      </>
    );
  }
  const { opened, service } = await renderScreen(Confirm, {
    route: Route.TransactionRuleUnifiedFlow_Confirm,
    api: {
      TransactionsMatchingRule: {
        viewer: {
          ruleTransactions: {
            numMatchingTransactions: 2,
            transactions: { edges: [charge('a', 1234, 'FIT 24'), charge('b', -500, 'Gym')] },
          },
        },
      },
    },
  });
  await fireEvent.press(screen.getByText('Rename'));
  await screen.findByText('2 matching transactions');
  // Renaming to "Gym" changes the first transaction only. The second already has that name, so its
  // row says "No change".
  for (const text of ['FIT 24', '$12.34', 'Name: FIT 24 → Gym', '+$5.00', 'No change'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Save Rule'));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({
    title: 'Unable to save rule',
    message: 'We couldn’t save your rule. Please try again.',
  });
  // After a failed save, the flow must neither move on nor report success.
  expect([onConfirm.mock.calls, jest.mocked(Toast.show).mock.calls]).toEqual([[], []]);

  service.answer({
    SaveTransactionRule: { saveTransactionRule: { transactionRule: { id: 'rule_1' } } },
  });
  await fireEvent.press(screen.getByText('Save Rule'));
  await waitFor(() => expect(onConfirm).toHaveBeenCalledTimes(1));
  expect(Toast.show).toHaveBeenCalledWith({
    variant: 'success',
    description: 'Your rule was saved.',
  });
  // Index 1 is the first request after the failed one. It must still contain the rename, so the
  // failure did not lose the user's input.
  expect(service.requestsOf('SaveTransactionRule')[1]?.variables).toMatchObject({
    input: { customName: 'Gym' },
  });
});
