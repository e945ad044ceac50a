import { Box } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { AccountDisplay_MasterAccountFragmentDoc } from './AccountDisplay.generated';
import { AccountDisplayRow } from './AccountDisplayRow';
import { getDisplayedAccounts } from './getDisplayedAccounts';

interface Props {
  masterAccount: FragmentType<typeof AccountDisplay_MasterAccountFragmentDoc>;
  /** Shows the accounts without a way to open them or their options. */
  disableInteraction?: boolean;
}

/** Lists the accounts of a bank connection. */
export function AccountDisplay({ masterAccount, disableInteraction = false }: Props) {
  const { accounts } = getFragment(AccountDisplay_MasterAccountFragmentDoc, masterAccount);
  return getDisplayedAccounts(accounts.edges.map(({ node }) => node)).map((account) => (
    <Box key={account.id} bt={1} borderColor="qz-color-border-default">
      <AccountDisplayRow account={account} disableInteraction={disableInteraction} />
    </Box>
  ));
}
