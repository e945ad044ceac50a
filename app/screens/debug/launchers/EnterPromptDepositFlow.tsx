/*
 * Lets a debug user start the prompt deposit flow from an existing transaction. A press loads the
 * transactions, an alert offers a button for each, and the chosen one's id goes to the modal
 * together with the category that the pressed launcher stands for. The transaction's own category
 * appears just in the button text.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import { DebugActionButton } from '../blocks/DebugActionButton';
import { TransactionsForPromptDepositDocument } from './launchers.generated';

/**
 * The keys also define `PromptCategory`, so a new entry here extends the type, and its word
 * appears in the launcher's label and in the alert.
 */
const WORDS = { paycheck: 'Paycheck', tax_refund: 'Tax Refund' };

type PromptCategory = keyof typeof WORDS;

async function chooseTransaction(promptCategory: PromptCategory): Promise<void> {
  const { data } = await executeGraphQLQuery(TransactionsForPromptDepositDocument);
  // Null edges and nodes become empty lists, which `flatMap` drops: one node, one null edge and
  // one edge without a node give one transaction. A missing result becomes an empty list, so it
  // leads to the same alert as a user without transactions.
  const transactions = data?.viewer?.transactions?.edges?.flatMap((edge) => edge?.node ?? []) ?? [];
  if (transactions.length === 0) {
    return showAlert({
      title: 'No transactions found!',
      message: 'Try adding some transactions through a fixture first.',
      buttons: [{ text: 'OK', variant: 'secondary' }],
    });
  }
  return showAlert({
    title: `Choose a transaction to treat as a ${WORDS[promptCategory]}`,
    message: `Select a transaction to test the Prompt Deposit ${WORDS[promptCategory]} flow.`,
    buttons: [
      ...transactions.map(({ id: transactionId, amount, category }) => ({
        text: `${formatCurrency({ amount })} ${category?.label ?? 'Uncategorized'}`,
        variant: 'secondary',
        onPress: () =>
          openModal(Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction, {
            transactionId,
            promptCategory,
          }),
      })),
      { text: 'Cancel', variant: 'warning' },
    ],
  });
}

export function EnterPromptDepositFlow(props: { promptCategoryType: PromptCategory }) {
  // The busy flag is left out, so the button shows no loading state while the query runs.
  const [, run] = useBusy();
  return (
    <DebugActionButton
      label={`Enter Prompt Deposit ${WORDS[props.promptCategoryType]} Flow`}
      onPress={() => void run(() => chooseTransaction(props.promptCategoryType))}
    />
  );
}
