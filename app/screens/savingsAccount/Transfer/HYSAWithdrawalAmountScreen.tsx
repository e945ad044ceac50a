/*
 * Loads the savings account with its withdrawal limits, then sends the amount to withdraw. The
 * outer component waits for fresh data, so the inner one starts with a known balance and known
 * limits. The inner one validates the amount and passes it to `useSavingsTransfer`. An amount
 * outside the bounds is refused, with no option to confirm it as for deposits.
 */
import { Input, useForm } from '~/component-library';
import { useFreshData } from '~/components/goals/useFreshData';
import { useSavingsTransfer } from '~/components/goals/useSavingsTransfer';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { HysaWithdrawalAmountScreenDocument } from './HYSATransfer.generated';
import { readTransferAccounts, type TransferAccounts } from './readTransferAccounts';
import { TransferForm } from './TransferForm';
import { validateWithdrawal } from './validateWithdrawal';

interface InnerProps {
  accounts: TransferAccounts;
  minWithdrawalCents: number;
  maxWithdrawalCents: number;
  onSuccess: () => void;
}

function HYSAWithdrawalAmountScreenInner({
  accounts,
  minWithdrawalCents,
  maxWithdrawalCents,
  onSuccess,
}: InnerProps) {
  const { transfer, isSending, isRetry } = useSavingsTransfer({
    type: 'withdraw',
    savingsPlanNodeId: accounts.savingsPlanId,
    onSent: () => onSuccess(),
  });
  const bounds = {
    balance: accounts.savings.availableBalance,
    minimum: minWithdrawalCents,
    maximum: maxWithdrawalCents,
  };
  const { formProps, handleSubmit } = useForm({
    inputs: {
      amountCents: Input.Text.Currency.config({
        required: 'Amount is required',
        centsMode: 'always',
        // A retry skips the bounds, because the earlier attempt may already have lowered the
        // balance. With 10,050 cents left, repeating an unanswered withdrawal of 70,000 passes,
        // while 70,001 is refused.
        extraValidate: (cents) => !isRetry(cents) && validateWithdrawal(cents, bounds),
      }),
    },
    onSubmit: ({ amountCents }) =>
      amountCents === null ? { amountCents: 'Amount is required' } : transfer(amountCents),
  });
  return (
    <TransferForm
      type="withdraw"
      {...{ accounts, isSending }}
      formProps={formProps.amountCents}
      onSubmit={() => void handleSubmit()}
    />
  );
}

export function HYSAWithdrawalAmountScreen({
  accountNodeId,
  onSuccess,
}: {
  accountNodeId: string;
  onSuccess: () => void;
}) {
  // A cached balance could be out of date, and the amount is checked against it.
  const [state] = useQuery({
    query: HysaWithdrawalAmountScreenDocument,
    variables: { accountId: accountNodeId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const data = useFreshData(state);
  if (!data) return <PageLoader />;
  // Throws if the balance, the plan or the source account is missing, so the form below can rely
  // on them.
  const accounts = readTransferAccounts(data.account);
  const limits = data.viewer?.hysa;
  if (!limits) throw new Error('HYSA withdrawal information is unavailable.');
  return (
    <HYSAWithdrawalAmountScreenInner
      {...{ accounts, onSuccess }}
      minWithdrawalCents={limits.manualWithdrawalMinCents}
      maxWithdrawalCents={limits.manualWithdrawalMaxCents}
    />
  );
}
