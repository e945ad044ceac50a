/*
 * Loads the accounts and deposit limits, then sends a deposit to the savings account. An amount
 * covered by the source account is transferred at once. A larger one waits in `overdraftCents`,
 * which opens the overdraft dialog, and is transferred after the user confirms it.
 * `useSavingsTransfer` does the sending and tells whether an amount repeats an earlier attempt.
 */
import { useState } from 'react';
import { Input, useForm } from '~/component-library';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { useFreshData } from '~/components/goals/useFreshData';
import { useSavingsTransfer } from '~/components/goals/useSavingsTransfer';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { HYSAAddMoneyOverdraftModal } from './HYSAAddMoneyOverdraftModal';
import { HysaAddMoneyScreenDocument } from './HYSATransfer.generated';
import { readTransferAccounts, type TransferAccounts } from './readTransferAccounts';
import { TransferForm } from './TransferForm';

interface FormProps {
  accounts: TransferAccounts;
  minimum: number;
  maximum: number;
  onDismiss: () => void;
}

function AddMoneyForm({ accounts, minimum, maximum, onDismiss }: FormProps) {
  const { source } = accounts;
  // The amount in cents that awaits confirmation. Null keeps the dialog closed.
  const [overdraftCents, setOverdraftCents] = useState<number | null>(null);
  const { transfer, isSending, isRetry } = useSavingsTransfer({
    type: 'deposit',
    savingsPlanNodeId: accounts.savingsPlanId,
    onSent() {
      showGoalsToast({ variant: 'success', description: 'Deposit processing' });
      onDismiss();
    },
  });
  const { formProps, handleSubmit } = useForm({
    inputs: {
      amountCents: Input.Text.Currency.config({
        required: 'Amount is required',
        centsMode: 'always',
        minimum,
        maximum,
      }),
    },
    onSubmit({ amountCents }) {
      if (amountCents === null) return { amountCents: 'Amount is required' };
      // With 10,025 cents available, 10,025 is sent directly and 10,026 opens the dialog. A retry
      // skips the dialog, so the user need not confirm the same amount twice.
      return amountCents > source.availableBalance && !isRetry(amountCents)
        ? setOverdraftCents(amountCents)
        : transfer(amountCents);
    },
  });
  // Clears the amount after the transfer has finished, so the dialog stays open and shows its
  // spinner until then.
  const overdraw = async () => {
    if (overdraftCents !== null) await transfer(overdraftCents);
    setOverdraftCents(null);
  };

  return (
    <>
      <TransferForm
        type="deposit"
        {...{ accounts, isSending }}
        formProps={formProps.amountCents}
        onSubmit={() => void handleSubmit()}
      />
      <HYSAAddMoneyOverdraftModal
        visible={overdraftCents !== null}
        sourceAccountLabel={formatShortAccountLabel({
          accountName: source.name,
          accountNumber: source.number,
        })}
        isContinueLoading={isSending}
        onContinue={() => void overdraw()}
        onCancel={() => setOverdraftCents(null)}
      />
    </>
  );
}

export function HYSAAddMoneyScreen({
  accountNodeId,
  onDismiss,
}: {
  accountNodeId: string;
  onDismiss: () => void;
}) {
  // `network-only` asks the backend instead of settling for a cached result, because the balance
  // decides whether the warning appears.
  const [state] = useQuery({
    query: HysaAddMoneyScreenDocument,
    variables: { accountNodeId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const data = useFreshData(state);
  if (!data) return <PageLoader />;
  const limits = data.viewer?.hysa;
  // Without limits the form could not check the amount, so it is not shown at all.
  if (!limits) throw new Error('HYSA deposit information is unavailable.');
  return (
    <AddMoneyForm
      accounts={readTransferAccounts(data.account)}
      minimum={limits.manualDepositMinCents}
      maximum={limits.manualDepositMaxCents}
      onDismiss={onDismiss}
    />
  );
}
