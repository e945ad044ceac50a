/*
 * Loads the user's banks and reshapes them for the linking step: banks are flattened to pairs of
 * institution and account, which are then grouped by the given types.
 */
import { useQuery } from '~/graphql/useQuery';
import { groupAccountsByCustomType } from '~/models/onboarding/groupAccountsByCustomType';
import { OnboardingLinkAccountsV2QueryRawDocument } from './Linking.generated';

export function useGroupedAccounts(types: readonly string[]) {
  const [{ data }, refetch] = useQuery({
    query: OnboardingLinkAccountsV2QueryRawDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const viewer = data?.viewer;
  // Before the data arrives, this is an empty list, so check hasLoaded before concluding that
  // nothing is linked.
  const masterAccounts = viewer?.masterAccounts.edges.map(({ node }) => node) ?? [];
  // A bank with two accounts gives two entries that share one institution.
  const linkedAccounts = masterAccounts.flatMap(({ institution, accounts }) =>
    accounts.edges.map(({ node: account }) => ({ institution, account })),
  );
  const showsInvestments = viewer?.investmentsOnFLA.slug === 'investments-on-fla_on';
  return {
    hasLoaded: Boolean(data),
    masterAccounts,
    linkedAccounts,
    hasCheckingAccounts: linkedAccounts.some(({ account }) => account.customType === 'checking'),
    groupedAccounts: groupAccountsByCustomType(linkedAccounts, types).map((group) =>
      showsInvestments && group.type === 'investment' ? { ...group, alwaysVisible: true } : group,
    ),
    groupedAccountsRefetch: () => refetch({ requestPolicy: 'network-only' }),
    displayPlaidInstitutionList: viewer?.plaidInstitutionList.slug === 'plaid-institution-list_on',
  };
}

export type GroupedAccounts = ReturnType<typeof useGroupedAccounts>;
