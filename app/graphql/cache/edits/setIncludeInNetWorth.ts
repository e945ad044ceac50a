/*
 * Sets the net worth flag on the cached items that belong to one type of asset. A rule picks the
 * items of each list, and `editNetWorth` serves to reach them, while the lists keep their content.
 */
import type { Cache } from '@urql/exchange-graphcache';
import { AssetInNetWorthFragmentDoc } from './AssetInNetWorth.generated';
import { DebtInNetWorthFragmentDoc } from './DebtInNetWorth.generated';
import { editNetWorth } from './editNetWorth';

type Matches = (item: string) => boolean;

const never: Matches = () => false;

/**
 * Includes or excludes all assets of a type in the cached net worth. Homes are included or excluded
 * together with their mortgages.
 */
export function setIncludeInNetWorth(
  cache: Cache,
  { assetType, includeInNetWorth }: { assetType: string; includeInNetWorth: boolean },
): void {
  const has =
    (field: string, value: string): Matches =>
    (item) =>
      cache.resolve(item, field) === value;
  // A home affects both lists: assets with the `assetType` `property` and debts with the `type`
  // `mortgage`. A checking account affects assets only.
  const rules: Record<string, { assets: Matches; debts: Matches }> = {
    checking: { assets: has('type', 'checking'), debts: never },
    home: { assets: has('assetType', 'property'), debts: has('type', 'mortgage') },
  };
  const rule = rules[assetType];
  // A type without a rule leaves the cache as it is.
  if (!rule) return;

  const documents = { assets: AssetInNetWorthFragmentDoc, debts: DebtInNetWorthFragmentDoc };
  for (const field of ['assets', 'debts'] as const) {
    editNetWorth(cache, field, (items) => {
      for (const item of items.filter(rule[field])) {
        // The items are only cache keys, and `writeFragment` needs the type and id to find the
        // object.
        const __typename = cache.resolve(item, '__typename') as string;
        const id = cache.resolve(item, 'id') as string;
        cache.writeFragment(documents[field], { __typename, id, includeInNetWorth } as never);
      }
      return items;
    });
  }
}
