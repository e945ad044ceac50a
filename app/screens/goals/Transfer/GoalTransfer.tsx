/*
 * Shows the form for a deposit into a savings goal. GoalTransfer loads the account and chooses
 * between the loader, the unavailable message and DepositForm. DepositForm checks the typed amount
 * against the balance of the plan's source account before it hands the amount to
 * useSavingsTransfer. Amounts and balances are in cents.
 */
import { Chip, ContentRow, Input, Row, Text, useForm } from '~/component-library';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { TransferPage } from '~/components/goals/layout/TransferPage';
import { useFreshData } from '~/components/goals/useFreshData';
import { useSavingsTransfer } from '~/components/goals/useSavingsTransfer';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import { getErrorMessageForGoalTransfer } from '~/models/goals/getErrorMessageForGoalTransfer';
import { getOptionForCategory } from '~/models/goals/getOptionForCategory';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { AccountUnavailable } from './AccountUnavailable';
import { GoalTransferDocument, type GoalTransferQuery } from './GoalTransfer.generated';

interface Props {
  accountId: string;
  onTransferSuccess: () => void;
  /** Called to close the form, after a deposit or if the account is unavailable. */
  onFinishedDeposit: () => void;
}

/**
 * The query result is a union, so the Account member is extracted before the type of its plan can
 * be read.
 */
type Plan = NonNullable<
  Extract<GoalTransferQuery['account'], { __typename: 'Account' }>['savingsPlan']
>;

function DepositForm({
  name,
  plan,
  onTransferSuccess,
  onFinishedDeposit,
}: Props & { name: string; plan: Plan }) {
  const { sourceAccount: source, destinationAccount } = plan;
  const goal = destinationAccount?.financialGoal;
  // The available balance wins over the displayed one: with 24_025 available and 99_900 displayed,
  // the limit is 24_025. Null means that neither is known.
  const fromBalance = source?.available_balance ?? source?.displayedBalance ?? null;

  const { transfer, isSending, isRetry } = useSavingsTransfer({
    type: 'deposit',
    savingsPlanNodeId: plan.id,
    // Runs once the deposit has been sent. Success is reported before the form is asked to close.
    onSent: () => {
      onTransferSuccess();
      onFinishedDeposit();
    },
  });
  const { formProps, handleSubmit } = useForm({
    inputs: {
      amountCents: Input.Text.Currency.config({
        required: 'Amount is required',
        validateOnBlur: true,
      }),
    },
    async onSubmit({ amountCents }) {
      if (amountCents === null) return null;
      // The local check is skipped if the balance is unknown or if isRetry recognizes the amount.
      // A repeated deposit must get through even when the first attempt has already lowered the
      // balance. A minimum balance of 0 is passed on as null, meaning no minimum.
      const problem =
        fromBalance !== null &&
        !isRetry(amountCents) &&
        getErrorMessageForGoalTransfer({
          amountCents,
          fromBalance,
          minimumSourceBalance: plan.min_source_balance || null,
          type: 'deposit',
        });
      // A problem is returned under the name of the input, so the form shows it at that field and
      // nothing is sent.
      return problem ? { amountCents: problem } : transfer(amountCents);
    },
  });

  return (
    <TransferPage
      label="Amount"
      placeholder="$0"
      formProps={formProps.amountCents}
      isSending={isSending}
      onSubmit={() => void handleSubmit()}
      note={
        source && (
          <Row justifyContent="center">
            <Chip
              variant="secondary"
              label={[source.name, source.number].filter(Boolean).join(' - ')}
            />
          </Row>
        )
      }
      accounts={
        <ContentRow
          border
          label={`To ${name}`}
          description={`${formatCurrency({ amount: fromBalance ?? 0 })} Available`}
          icon={goal && getIconPropsOrDefault(goal.template)}
          logo={
            !goal && (
              <Text.ParagraphRegular align="center" size={14}>
                {getOptionForCategory(plan.category).emoji}
              </Text.ParagraphRegular>
            )
          }
        />
      }
    />
  );
}

export function GoalTransfer(props: Props) {
  // The network-only policy skips cached results, because the balance is used to validate the
  // amount.
  const [state] = useQuery({
    query: GoalTransferDocument,
    variables: { accountId: props.accountId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const data = useFreshData(state);
  if (!data) return <PageLoader />;
  if (!data.account) return <AccountUnavailable onClose={props.onFinishedDeposit} />;

  const account = narrowNodeType(data.account, 'Account');
  // A missing account is an expected case and was handled above. An account without a plan is
  // treated as an error, since the form needs the plan's id and source account.
  if (!account?.savingsPlan) throw new Error('account.savingsPlan missing in GoalTransfer');
  return <DepositForm {...props} name={account.name} plan={account.savingsPlan} />;
}
