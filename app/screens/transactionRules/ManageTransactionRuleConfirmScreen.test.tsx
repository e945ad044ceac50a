import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useReducer } from 'react';
import { Button } from '~/component-library';
import { defaultRuleState } from '~/models/transactionRules/RuleState';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { useTransactionRulesState } from './useTransactionRulesState';
import { ManageTransactionRuleConfirmScreen } from './ManageTransactionRuleConfirmScreen';

/** Going back, changing the name and going on again; and closing the flow to begin another rule. */
function Flow() {
  const { setNameFilter, setRule } = useTransactionRulesState();
  const [visit, comeAgain] = useReducer((count: number) => count + 1, 0);
  const comeWith = (change: () => void) => () => {
    change();
    comeAgain();
  };
  return (
    <>
      <Button
        label="Change name"
        onPress={comeWith(() => setNameFilter({ val: 'Gym', op: 'EQ' }))}
      />
      <Button label="Begin another" onPress={comeWith(() => setRule(defaultRuleState))} />
      <ManageTransactionRuleConfirmScreen key={visit} onConfirm={() => undefined} />
    </>
  );
}

test.each([
  ['Change name', false, 'rule_1'],
  ['Change name', true, 'rule_1'],
  ['Begin another', false, null],
  ['Begin another', true, null],
])('"%s" during a save, answered first: %s', async (choice, isAnsweredFirst, savedAs) => {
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
  const arrive = () =>
    act(async () =>
      answer.resolve({
        saveTransactionRule: { transactionRule: { __typename: 'TransactionRule', id: 'rule_1' } },
      }),
    );

  await press('Begin another');
  await press('Save Rule');
  await waitFor(() => expect(saved()).toHaveLength(1));
  if (isAnsweredFirst) await arrive();
  await press(choice);
  await press('Save Rule');
  if (!isAnsweredFirst) await arrive();
  await waitFor(() => expect(saved()).toHaveLength(2));
  expect(saved()).toMatchObject([{ input: { id: null } }, { input: { id: savedAs } }]);
});
