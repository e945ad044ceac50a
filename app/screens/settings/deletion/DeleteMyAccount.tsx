/*
 * Lists what the user must still settle before the deletion, and moves on by itself once nothing
 * is left. `DeleteMyAccount` loads the data and `Checklist` derives three things from it: open
 * accounts, money still being paid out and the amount owed. The sections act on these through the
 * navigation callbacks, and each new query result is judged again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { FINANCIAL_GOALS_LABEL } from '~/models/goals/financialGoalFeatureName';
import { ChecklistPage } from './ChecklistPage';
import { DeleteMyAccountDocument, type DeleteMyAccountQuery } from './DeleteMyAccount.generated';
import { SettleBalanceSection } from './SettleBalanceSection';
import { type SavingsActions, SmartSavingsSection } from './SmartSavingsSection';

interface Props extends SavingsActions {
  navigateToSettleBalance: (params: { balance: number }) => void;
  navigateToReadyToGo: () => void;
}

const CLOSED = `Your ${FINANCIAL_GOALS_LABEL} accounts have been closed. Revisit "Delete My Account" to complete the deletion process.`;

function Checklist({
  viewer,
  navigateToSettleBalance,
  navigateToReadyToGo,
  ...actions
}: Props & { viewer: NonNullable<DeleteMyAccountQuery['viewer']> }) {
  // A missing connection counts as no open accounts.
  const accounts =
    viewer.savingsPlanAccounts?.edges.map(({ node }) => node).filter(({ closed }) => !closed) ?? [];
  const owed = viewer.amountOwedToVelmorMoney;
  // Keeps the value of the first render. The savings section thus stays mounted when the last
  // account closes and can still show its success toast.
  const [hadAccounts] = useState(accounts.length > 0);

  // No account is open, yet the server still lists the savings issue: the money is on its way.
  const isPayingOut =
    accounts.length === 0 && viewer.selfDeleteIssues.includes('open_savings_accounts');
  // A zero or negative amount counts as paid. With no open accounts, no payout and 0 owed, the
  // user moves on.
  const isSettled = accounts.length === 0 && !isPayingOut && owed <= 0;
  // Gives the effect the latest callback without making it a dependency, so a new function from
  // the parent doesn't navigate a second time.
  const goOn = useEffectEvent(navigateToReadyToGo);
  useEffect(() => {
    if (isSettled) goOn();
  }, [isSettled]);

  return (
    <ChecklistPage
      title="Before You Can Delete Your Account"
      text="Please address the following items to continue with deleting your account."
    >
      {(hadAccounts || isPayingOut) && (
        <SmartSavingsSection
          {...actions}
          openSavingsPlanAccounts={accounts}
          isPayingOut={isPayingOut}
          successToastMessage={CLOSED}
        />
      )}
      {owed > 0 && (
        <SettleBalanceSection balance={owed} navigateToSettleBalance={navigateToSettleBalance} />
      )}
    </ChecklistPage>
  );
}

export function DeleteMyAccount(props: Props) {
  // Never uses the cache. Outdated data could allow the deletion despite an open savings goal.
  const [{ data }] = useQuery({
    query: DeleteMyAccountDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Keeps showing the checklist while the data loads again, so that its sections keep their state.
  const viewer = useKeptWhile(!data?.viewer, data?.viewer);
  return viewer ? <Checklist {...props} viewer={viewer} /> : <ScreenLoader loading />;
}
