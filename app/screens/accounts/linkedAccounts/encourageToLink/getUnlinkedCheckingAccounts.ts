/**
 * Keeps the connections whose status is in `UNLINKED` and flattens their checking accounts into
 * pairs. A broken bank with two checking accounts gives two pairs that share one `masterAccount`,
 * and a bank with only savings gives none.
 */
interface Account {
  customType: string;
}

interface MasterAccount<Of extends Account> {
  status: string;
  accounts: { edges: readonly { node: Of }[] };
}

const UNLINKED = ['error', 'disconnected'];

/** Returns the checking accounts of broken connections, each with its connection. */
export const getUnlinkedCheckingAccounts = <
  Of extends Account,
  Connection extends MasterAccount<Of>,
>(
  masterAccounts: readonly (Connection & MasterAccount<Of>)[],
): { masterAccount: Connection; account: Of }[] =>
  masterAccounts
    .filter(({ status }) => UNLINKED.includes(status))
    .flatMap((masterAccount) =>
      masterAccount.accounts.edges
        .filter(({ node }) => node.customType === 'checking')
        .map(({ node }) => ({ masterAccount, account: node })),
    );
