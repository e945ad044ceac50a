/*
 * Shows one savings plan account, as a plain row for a high-yield account and as a row with
 * progress for a goal. The exported component unmasks the fragment and picks the variant. Both
 * variants take the amount from `getPlanBalance`, but treat a missing one differently: the goal
 * row shows 0, while the high-yield row shows no amount and logs an error.
 */
import { useEffect } from 'react';
import { ContentRow, ContentRowProgress } from '~/component-library';
import { SavingsPlanOrGoalIcon } from '~/components/goals/SavingsPlanOrGoalIcon';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  type AutopilotAccountRow_AccountFragment as Account,
  AutopilotAccountRow_AccountFragmentDoc as AccountDocument,
} from './AccountsCard.generated';
import { getPlanBalance } from './getPlanBalance';

interface Props {
  account: Account;
  hasBorder: boolean;
}

const logoOf = ({ savingsPlan }: Account) => (
  <SavingsPlanOrGoalIcon
    savingsPlanFragment={savingsPlan}
    containerColor="qz-color-fill-alwaysLight"
  />
);

/**
 * The order sets the priority. An account that is closing with money left comes first, then a
 * withdrawal, then a deposit, and only then whether the plan is paused. So a paused plan with a
 * pending deposit reads “Deposit in progress”. A closed account whose balance is 0 or null falls
 * through to the checks of the plan.
 */
function getStatus({ closed, displayedBalance: balance, savingsPlan: plan }: Account): string {
  if (closed && balance && balance > 0) {
    return `Your account will be closed in the next few days and ${formatWholeAmount(balance)} will be withdrawn to your bank account.`;
  }
  if (plan?.hasPendingWithdrawal) return 'Withdrawal in progress';
  if (plan?.hasPendingDeposit) return 'Deposit in progress';
  return plan?.paused ? 'Paused until I resume myself' : 'Active';
}

/**
 * Opens the details only for an open account that has both a plan and a goal. A closed account or
 * a missing plan is logged as an error, whereas a plan without a goal ignores the press silently.
 */
function openGoal({ id, closed, savingsPlan, financialGoal }: Account): void {
  if (closed) logger.error('Cannot manage account, account is closed');
  else if (!savingsPlan) logger.error('Cannot manage account, savingsPlan is null');
  else if (financialGoal) {
    void openModal(Route.AppModal_FinancialGoalDetails, {
      mode: 'details',
      accountId: id,
      goalId: financialGoal.id,
    });
  }
}

/**
 * Without a plan, the progress is 0. With a plan whose percentage is null, it is `undefined`, so
 * the two cases remain distinct for the row.
 */
const AutopilotFinancialGoalAccountRow = ({ account, hasBorder }: Props) => (
  <ContentRowProgress
    variant="success"
    logo={logoOf(account)}
    label={account.name}
    value={formatWholeAmount(Math.abs(getPlanBalance(account) ?? 0))}
    progress={account.savingsPlan ? (account.savingsPlan.percentOfGoalReached ?? undefined) : 0}
    labelLeft={getStatus(account)}
    border={hasBorder}
    onPress={() => openGoal(account)}
  />
);

function AutopilotHighYieldAccountRow({ account, hasBorder }: Props) {
  const { id } = account;
  const balance = getPlanBalance(account);
  // Logging in an effect reports a missing balance once per account and change, not on each
  // render.
  useEffect(() => {
    if (balance === null) logger.error(`Available balance is null for account ${id}`);
  }, [balance, id]);
  return (
    <ContentRow
      logo={logoOf(account)}
      label={account.name}
      value={balance !== null && formatCurrency({ amount: Math.abs(balance) })}
      border={hasBorder}
      onPress={() => void navigateHomeStack(Route.HomeStack_HYSAOverview, { accountNodeId: id })}
    />
  );
}

export function AutopilotAccountRow(props: {
  account: FragmentType<typeof AccountDocument>;
  hasBorder: boolean;
}) {
  const account = getFragment(AccountDocument, props.account);
  // An account without a plan gets the goal row too, which is why that row has to cope with a null
  // plan.
  const Variant =
    account.savingsPlan?.type === 'high_yield'
      ? AutopilotHighYieldAccountRow
      : AutopilotFinancialGoalAccountRow;
  return <Variant account={account} hasBorder={props.hasBorder} />;
}
