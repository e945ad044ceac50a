/*
 * Shows debts grouped by type in expandable rows, with the time of the last sync below.
 * DebtBreakdown reads both from Jotai atoms, turns each summary into a breakdown with its accounts
 * sorted and summed, and then sorts the groups. DebtBreakdownInner only draws what it is given,
 * and opening a group reveals its accounts, each leading to its own screen.
 */
import { useAtomValue } from 'jotai';
import {
  Box,
  Card,
  CardTitle,
  ContentRow,
  ContentRowExpandable,
  InstitutionLogo,
  Text,
} from '~/component-library';
import { ICON_SIZE } from '~/components/netWorth/look';
import { DEBT_BREAKDOWN_LABEL_MAP, sortSummaries } from '~/models/netWorth/debtBreakdown';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getFormattedValue } from '../getFormattedValue';
import { debtLastSyncTime, type DebtSummary, debtTypeBreakdowns } from './atoms';
import { getIconPropsForDebtType } from './getIconPropsForDebtType';

/**
 * The account inside each summary entry, taken from DebtSummary so that it follows any change to
 * that type.
 */
type Account = DebtSummary['accounts'][number]['account'];

function DebtBreakdownAccountRows({
  accounts,
  debtType,
}: {
  accounts: readonly Account[];
  debtType: string;
}) {
  return (
    <Box backgroundColor="qz-color-fill-subtle">
      {accounts.map(({ id, name, number, currentBalance, ...account }, index) => {
        // A debt entered by hand has no institution to show, so its row uses the icon of the debt
        // type instead of a logo. Missing parts of the description are filtered out before
        // joining: number 1234 at "Bank" gives "••••1234 | Bank", and without a number just
        // "Bank".
        const institution = account.manualDebtType ? null : account.institution;
        return (
          <ContentRow
            key={id}
            label={name}
            description={[number && `••••${number}`, institution?.short_name]
              .filter(Boolean)
              .join(' | ')}
            value={getFormattedValue(currentBalance)}
            indicator="chevronRight"
            border={index < accounts.length - 1}
            {...(institution
              ? { logo: <InstitutionLogo institution={institution} size={ICON_SIZE} /> }
              : getIconPropsForDebtType(debtType))}
            onPress={() =>
              void navigateHomeStack(Route.HomeStack_AccountScreen, { accountNodeId: id })
            }
          />
        );
      })}
    </Box>
  );
}

/**
 * Unwraps the accounts and puts the largest balance first. A missing balance counts as 0 in both
 * the order and the sum: balances of 500, null and 1200 become 1200, 500, null with a sortValue of
 * 1700. toSorted works on a copy, which matters because the summaries belong to the atom and must
 * not be changed in place.
 */
function toBreakdown({ type, accounts: entries }: DebtSummary) {
  const accounts = entries
    .map(({ account }) => account)
    .toSorted((a, b) => (b.currentBalance ?? 0) - (a.currentBalance ?? 0));
  return {
    type,
    accounts,
    sortValue: accounts.reduce((sum, account) => sum + (account.currentBalance ?? 0), 0),
  };
}

/**
 * The groups arrive already sorted. The sortValue of a group is also the amount shown on its row,
 * so changing how it is computed changes what the user reads.
 */
interface InnerProps {
  accountsByDebtType: readonly ReturnType<typeof toBreakdown>[];
  lastSyncedDescription: string;
}

const DebtBreakdownInner = ({ accountsByDebtType, lastSyncedDescription }: InnerProps) => (
  <Box gap={2} pb={3}>
    <Card title={<CardTitle title="Debt Breakdown" />}>
      {accountsByDebtType.map(({ type, accounts, sortValue }, index) => (
        <ContentRowExpandable
          key={type}
          label={DEBT_BREAKDOWN_LABEL_MAP[type] ?? 'Other'}
          description={`${accounts.length} ${accounts.length === 1 ? 'account' : 'accounts'}`}
          value={formatWholeAmount(sortValue)}
          border={index < accountsByDebtType.length - 1}
          {...getIconPropsForDebtType(type)}
        >
          <DebtBreakdownAccountRows accounts={accounts} debtType={type} />
        </ContentRowExpandable>
      ))}
    </Card>
    <Text.CaptionSmall align="center" color="qz-color-text-subtle">
      {lastSyncedDescription}
    </Text.CaptionSmall>
  </Box>
);

export function DebtBreakdown() {
  const summaries = useAtomValue(debtTypeBreakdowns);
  // Without a sync time the caption is an empty string, and no "Last synced" text appears.
  const lastSync = useAtomValue(debtLastSyncTime);
  return (
    <DebtBreakdownInner
      accountsByDebtType={summaries.map(toBreakdown).toSorted(sortSummaries)}
      lastSyncedDescription={lastSync ? `Last synced ${formatTimeAgo(lastSync)}` : ''}
    />
  );
}
