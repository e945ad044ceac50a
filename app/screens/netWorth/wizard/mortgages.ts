import { DateTime } from 'luxon';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getFragment } from '~/graphql/getFragment';
import { type DebtRow_DebtFragment, DebtRow_DebtFragmentDoc } from '../debts/DebtRow.generated';
import { GetNetWorthDebtsDocument } from './wizard.generated';

const JUST_LINKED_MINUTES = 15;

export const findUnlinkedPlaidMortgages = (debts: readonly DebtRow_DebtFragment[]) =>
  debts.filter(
    (debt) => debt.source === 'plaid' && debt.type === 'mortgage' && !('assets' in debt),
  );

/**
 * Always asks the backend instead of the cache, so that the result includes a mortgage that was
 * linked just now.
 */
export async function getMortgagesWithoutAssets() {
  const { data, error } = await executeGraphQLQuery(
    GetNetWorthDebtsDocument,
    {},
    { requestPolicy: 'network-only' },
  );
  // A failed request must not look like an empty list. Otherwise, a linked mortgage would be added
  // a second time.
  if (error) throw error;
  return findUnlinkedPlaidMortgages(
    getFragment(DebtRow_DebtFragmentDoc, data?.viewer?.netWorth.debts ?? []),
  );
}

export async function getMortgageIdOrNull(
  mortgageId: string | null,
  linkedNewMortgage: boolean,
): Promise<string | null> {
  if (!linkedNewMortgage || mortgageId) return mortgageId;
  const since = DateTime.now().minus({ minutes: JUST_LINKED_MINUTES }).toMillis();
  const [newest] = (await getMortgagesWithoutAssets())
    .map(({ account }) => ({ id: account?.id, at: Date.parse(account?.created_at ?? '') }))
    .filter(({ at }) => at > since)
    .toSorted((a, b) => b.at - a.at);
  return newest?.id ?? null;
}
