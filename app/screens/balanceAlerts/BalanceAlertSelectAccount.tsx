/*
 * Lists the user's eligible accounts, grouped by kind, and reports the pressed one to the form
 * that opened the page. Accounts come from a query, pass through the eligibility filter and are
 * then split into groups. A spinner takes the place of the list until the query has data.
 */
import {
  Box,
  Card,
  ContentRow,
  InstitutionLogo,
  ScrollBox,
  SectionHeader,
  Spinner,
  Text,
} from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { canHaveBalanceAlert } from '~/models/accounts/canHaveBalanceAlert';
import { BalanceAlertAccountFragmentDoc } from './BalanceAlertAccount.generated';
import type { SelectAccountParams } from './BalanceAlertOpeners';
import { BalanceAlertSelectAccountDocument } from './BalanceAlertSelectAccount.generated';
import { describeAccount } from './describeAccount';
import { PICKER_CONTENT } from './PICKER_CONTENT';

/**
 * The order here is the order on the page. An account whose `customType` isn't listed would not
 * show up, even if it passed the eligibility filter.
 */
const GROUPS = [
  { customType: 'checking', label: 'Checking' },
  { customType: 'saving', label: 'Savings' },
  { customType: 'credit', label: 'Credit Card' },
];

interface Props extends SelectAccountParams {
  goBack: () => void;
}

export function BalanceAlertSelectAccount({ setAccount, goBack }: Props) {
  const [{ data }] = useQuery({ query: BalanceAlertSelectAccountDocument, isEssential: true });
  const nodes = useMemoizedNodesFromConnection(data?.viewer?.allAccounts);
  // Filtering comes before grouping, so a group whose accounts are all ineligible counts as empty.
  const accounts = getFragment(BalanceAlertAccountFragmentDoc, nodes).filter(canHaveBalanceAlert);
  // Drops groups without members, so no header stands alone. With one checking and one credit
  // account, the page shows “Checking” and “Credit Card” but not “Savings”.
  const groups = GROUPS.map(({ customType, label }) => ({
    label,
    members: accounts.filter((account) => account.customType === customType),
  })).filter(({ members }) => members.length > 0);

  return (
    <ScrollBox flex={1} safeBottom contentContainerStyle={PICKER_CONTENT}>
      <Text.HeadingRegular accessibilityRole="header">Select an account</Text.HeadingRegular>
      {data ? (
        <Card>
          {groups.map(({ label, members }) => (
            <Box key={label}>
              <SectionHeader label={label} />
              {members.map((account, index) => (
                <ContentRow
                  key={account.id}
                  logo={
                    <InstitutionLogo
                      institution={account.institution}
                      size={36}
                      accessibilityLabel=""
                    />
                  }
                  label={account.institution?.name ?? ''}
                  description={describeAccount(account)}
                  indicator="chevronRight"
                  border={index < members.length - 1}
                  onPress={() => {
                    // Passes the whole fragment, not just the id, because the form shows the
                    // account's institution, name and number.
                    setAccount(account);
                    goBack();
                  }}
                />
              ))}
            </Box>
          ))}
        </Card>
      ) : (
        <Box alignItems="center" pt={4}>
          <Spinner />
        </Box>
      )}
    </ScrollBox>
  );
}
