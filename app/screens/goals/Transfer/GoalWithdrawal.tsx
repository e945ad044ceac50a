/*
 * Shows the form for a withdrawal from a savings goal back to the plan's source account.
 * GoalWithdrawal loads the data and renders WithdrawalForm only when the feature, the account and
 * its plan are all present. The form checks the amount against the goal account's available
 * balance and sends it through useSavingsTransfer. It then gives onSuccess a summary that combines
 * the service's answer with the names and the paused state known here. Amounts and balances are in
 * cents.
 */
import { ContentRow, Input, InstitutionLogo, Link, Text, useForm } from '~/component-library';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { TransferPage } from '~/components/goals/layout/TransferPage';
import { useFreshData } from '~/components/goals/useFreshData';
import { useSavingsTransfer } from '~/components/goals/useSavingsTransfer';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { getFragment } from '~/graphql/getFragment';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { getErrorMessageForGoalTransfer } from '~/models/goals/getErrorMessageForGoalTransfer';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { AccountUnavailable } from './AccountUnavailable';
import {
  Goal_Withdrawal_AccountFragmentDoc,
  Goal_Withdrawal_Availability_EstimateFragmentDoc,
  GoalWithdrawalScreenDocument,
  type Goal_Withdrawal_AccountFragment as Account,
} from './GoalWithdrawalScreen.generated';
import { openFinancialGoalWithdrawalBlog } from './openFinancialGoalWithdrawalBlog';
import type { Withdrawal } from './withdrawConfirmations';
import { WithdrawInfoCard } from './WithdrawInfoCard';

interface Props {
  accountId: string;
  onSuccess: (withdrawal: Withdrawal & { transactionId: string }) => void;
  onClose: () => void;
}

/**
 * The plan is passed separately from the account, so that the form gets it as non-null after the
 * check in GoalWithdrawal.
 */
interface FormProps extends Pick<Props, 'onSuccess'> {
  account: Account;
  plan: NonNullable<Account['savingsPlan']>;
  estimatedDate: string;
  /** Shows a link that enters the whole available balance as the amount. */
  isImproved: boolean;
}

function WithdrawalForm({ account, plan, estimatedDate, isImproved, onSuccess }: FormProps) {
  // Here the money leaves the goal account, so its own balance is the limit. A missing available
  // balance counts as 0, with no fallback to the displayed balance, unlike in the deposit form.
  const fromBalance = account.available_balance ?? 0;
  const source = plan.sourceAccount;
  const toAccountName = formatShortAccountLabel({
    accountName: source?.name,
    accountNumber: source?.number,
  });

  // The hook sends the withdrawal and also tells, through isRetry, whether an amount repeats an
  // earlier attempt.
  const { transfer, isSending, isRetry } = useSavingsTransfer({
    type: 'withdraw',
    savingsPlanNodeId: plan.id,
    // The arrival date in the answer takes precedence over the estimate loaded with the form. If
    // the form said 2027-03-02 and the answer says 2027-03-05, onSuccess gets 2027-03-05. The
    // estimate is used only when the answer has no date.
    onSent: ({ amount, transactionId, estimatedArrivalDate }) =>
      onSuccess({
        amount,
        transactionId,
        estimatedAvailabilityDate: estimatedArrivalDate ?? estimatedDate,
        fromAccountName: account.name,
        toAccountName,
        goalIsPaused: plan.paused,
      }),
  });
  const { formProps, handleSubmit } = useForm({
    inputs: { amountCents: Input.Text.Currency.config({ required: 'Amount is required' }) },
    async onSubmit({ amountCents }) {
      // Rejects 0 as well as null, so a zero amount gets the same message as an empty field.
      if (!amountCents) return { amountCents: 'Amount is required' };
      // A repeated amount skips the balance check, because the earlier attempt may already have
      // reduced the balance. No minimum balance applies to withdrawals, hence the null.
      const problem =
        !isRetry(amountCents) &&
        getErrorMessageForGoalTransfer({
          amountCents,
          fromBalance,
          minimumSourceBalance: null,
          type: 'withdraw',
        });
      return problem ? { amountCents: problem } : transfer(amountCents);
    },
  });
  // Passes formatted text to the field's change handler, as if the user had typed it. A balance of
  // 70_050 is entered as $700.50 and becomes 70_050 again on submit.
  const enterAll = () => formProps.amountCents.onChange(formatCurrency({ amount: fromBalance }));

  return (
    <TransferPage
      label="Amount"
      placeholder="$0"
      formProps={formProps.amountCents}
      isSending={isSending}
      onSubmit={() => void handleSubmit()}
      note={
        <Text.ParagraphRegular
          align="center"
          color="qz-color-text-subtle"
        >{`Should arrive by ${formatDate(estimatedDate, 'EEE, MMM d')}`}</Text.ParagraphRegular>
      }
      accounts={
        <>
          <ContentRow
            border
            icon={getIconPropsOrDefault(account.financialGoal?.template)}
            label={`From ${account.name}`}
            description={`${formatCurrency({ amount: fromBalance })} Available`}
          />
          <ContentRow
            border
            logo={<InstitutionLogo institution={source?.institution} size={36} />}
            label={`To ${toAccountName}`}
          />
        </>
      }
    >
      {isImproved && fromBalance > 0 && (
        <Link
          alignSelf="flex-start"
          label="Use full available balance"
          isDisabled={isSending}
          onPress={enterAll}
        />
      )}
      {plan.sumOfPendingDeposits > 0 && (
        <WithdrawInfoCard
          accountBalance={account.displayedBalance}
          pendingTransfersAmountCents={plan.sumOfPendingDeposits}
        />
      )}
      <Link
        alignSelf="flex-start"
        label="More about transfers"
        iconRight="exit"
        onPress={openFinancialGoalWithdrawalBlog}
      />
    </TransferPage>
  );
}

export function GoalWithdrawal({ accountId, onSuccess, onClose }: Props) {
  // The balance limits what can be withdrawn, so it is requested from the network and not taken
  // from the cache.
  const [state] = useQuery({
    query: GoalWithdrawalScreenDocument,
    variables: { accountId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const data = useFreshData(state);
  if (!data) return <PageLoader />;

  const feature = data.viewer?.financialGoalFeature;
  const account = getFragment(
    Goal_Withdrawal_AccountFragmentDoc,
    narrowNodeType(data.account, 'Account'),
  );
  // Any missing part leads to the unavailable message, including a missing plan, for which
  // GoalTransfer throws instead. After this line both the feature and the plan are known to exist,
  // which the props below depend on.
  if (!feature || !account?.savingsPlan) return <AccountUnavailable onClose={onClose} />;
  return (
    <WithdrawalForm
      {...{ account, onSuccess }}
      plan={account.savingsPlan}
      estimatedDate={
        getFragment(
          Goal_Withdrawal_Availability_EstimateFragmentDoc,
          feature.estimatedWithdrawalAvailabilityDate,
        ).date
      }
      isImproved={feature.isInWithdrawalBalanceImprovementsExperiment}
    />
  );
}
