/*
 * Loads the user's accounts and turns them into options for a select input, along with the default
 * account and the funding limits. All values derive from one query, so they change together when
 * it is loaded again.
 */
import { useQuery } from '~/graphql/useQuery';
import { renderAccountNumber } from '~/models/accounts/renderAccountNumber';
import { SourceAccountSelectOptionsDocument } from './SourceAccountSelectOptions.generated';

/** Returns the accounts from which the user can deposit money into a savings account. */
export function useSourceAccountSelectOptions() {
  const [{ data, fetching }, refetch] = useQuery({
    query: SourceAccountSelectOptionsDocument,
    isEssential: true,
  });
  const viewer = data?.viewer;
  const defaultSourceAccount = viewer?.defaultSavingsPlanSourceAccount ?? undefined;
  const accounts = viewer?.accounts.edges.map(({ node }) => node) ?? [];
  // The default account can be absent from the list, and is then added so that it can be selected.
  // `accounts` is a new array, so the query result stays unchanged.
  if (defaultSourceAccount && !accounts.some(({ id }) => id === defaultSourceAccount.id))
    accounts.push(defaultSourceAccount);

  const sourceAccountOptions = accounts.map(({ id, name, number, institution }) => {
    // Trimming removes the space that is left over if the name or the rendered number is empty.
    const inlineLabel = `${name} ${renderAccountNumber(number, 4)}`.trim();
    return { value: id, inlineLabel, label: `${institution.name}\n${inlineLabel}` };
  });

  return {
    accounts,
    defaultSourceAccount,
    hysaInitialFundingMinCents: viewer?.hysa?.initialFundingMinCents,
    hysaInitialFundingMaxCents: viewer?.hysa?.initialFundingMaxCents,
    sourceAccountOptions,
    hasNoSourceAccountOptions: accounts.length === 0 && !fetching,
    refetchAccounts: () => refetch(),
    fetching,
  };
}
