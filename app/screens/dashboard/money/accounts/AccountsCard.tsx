/*
 * Lists the user's accounts by type, each type with its total, followed by offers and the sync
 * row. `formatAccountsCardData` turns the viewer into lists, totals and flags, and the components
 * here only arrange them. Without any accounts, a message replaces the whole content, including
 * the sync row. The state of a running sync comes from the store, while the accounts come from the
 * GraphQL fragment.
 */
import type { ReactNode } from 'react';
import { Box, Card, type IconName } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { useAbTest } from '~/experiments/useAbTest';
import { getFragment } from '~/graphql/getFragment';
import { useRedux } from '~/state/store/useRedux';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { startSync } from '../../sync/startSync';
import {
  AccountsOnTheirWay,
  AppleCardOffer,
  handleAddAutopilotAccount,
  LinkAccountOffer,
  StartSaving,
} from './AccountOffers';
import { AccountRows } from './AccountRows';
import { AccountsCard_ViewerFragmentDoc } from './AccountsCard.generated';
import { AccountTypeRow } from './AccountTypeRow';
import {
  formatAccountsCardData,
  type ListedAccount,
  type ListedSavingsAccount,
} from './formatAccountsCardData';
import { NetCashRow } from './NetCashRow';
import { SyncRow } from './SyncRow';

interface GroupProps {
  icon: IconName;
  label: string;
  total: number;
  accounts: readonly (ListedAccount | ListedSavingsAccount)[];
  children?: ReactNode;
}

/**
 * A type without accounts renders nothing, and `children` disappear along with it. Anything that
 * must show regardless has to be placed outside the group.
 */
const Group = ({ icon, label, total, accounts, children }: GroupProps) =>
  accounts.length > 0 && (
    <AccountTypeRow icon={icon} label={label} value={formatWholeAmount(total)} hasBorder={false}>
      <AccountRows accounts={accounts} />
      {children}
    </AccountTypeRow>
  );

const Section = ({ children }: { children: ReactNode }) => (
  <Box bb={1} borderColor="qz-color-border-default">
    {children}
  </Box>
);

export function AccountsCard(props: DashboardCardProps) {
  const viewer = getFragment(AccountsCard_ViewerFragmentDoc, props.viewer);
  const { isSyncing, showProgressBar, syncLabel } = useRedux((state) => state.sync);
  const hideSyncNowButton = useAbTest('hideSyncNowButton');
  // Accepts a missing viewer, because this hook has to run before the early return below.
  const { isAnyMasterAccountWaiting } = useMasterAccountStatus(viewer);
  if (!viewer) return null;

  const data = formatAccountsCardData({ viewer });
  // Plain savings accounts and both kinds of savings plans share one group. The order here is the
  // order of the rows.
  const savings = [
    ...data.savingsAccounts,
    ...data.savingsPlanHighYieldAccounts,
    ...data.savingsPlanFinancialGoalsAccounts,
  ];
  // While a bank is still being processed, the user is asked to wait instead of being asked to
  // link another one.
  if (data.accounts.length + savings.length === 0) {
    const slot = isAnyMasterAccountWaiting ? <AccountsOnTheirWay /> : <LinkAccountOffer />;
    return <Card title="Accounts" mh={2} mb={3} slot={slot} />;
  }

  // Used in two places: below the accounts of the savings group, where it is seen after expanding
  // the row, and directly in the section if `hasSavingsAccounts` is false.
  const startSaving = (
    <StartSaving onPress={() => handleAddAutopilotAccount(data.hasSavingsAccounts)} />
  );
  // Credit balances are amounts owed, so their total is shown negated: 2750 cents of debt become
  // -2750. Subtracting from 0 gives a plain 0 for a balance of 0, where a minus sign in front
  // would give -0. The first section is left out as a whole if it would have no accounts, since
  // its border would otherwise remain.
  return (
    <Card title="Accounts" mh={2} mb={3}>
      {(data.hasCheckingAccounts || data.hasCreditAccounts) && (
        <Section>
          <Group
            icon="accountBalance"
            label="Checking"
            total={data.checkingBalance}
            accounts={data.checkingAccounts}
          />
          <Group
            icon="creditCard"
            label="Credit Cards"
            total={0 - data.creditBalance}
            accounts={data.creditAccounts}
          />
          {data.shouldShowNetCash && <NetCashRow amount={data.netBalance} />}
        </Section>
      )}
      <Section>
        <Group icon="piggyBank" label="Savings" total={data.netSavingsBalance} accounts={savings}>
          <Box bt={1} borderColor="qz-color-border-default">
            {startSaving}
          </Box>
        </Group>
        {!data.hasSavingsAccounts && startSaving}
        <Group
          icon="barChart"
          label="Investments"
          total={data.investmentBalance}
          accounts={data.investmentAccounts}
        />
        <AppleCardOffer data={data} />
      </Section>
      <SyncRow
        accountsFragment={data.accounts}
        refreshing={isSyncing}
        progressLabel={showProgressBar ? syncLabel : undefined}
        updatedSyncButtonExperience={hideSyncNowButton}
        onSync={() => void startSync()}
      />
    </Card>
  );
}
