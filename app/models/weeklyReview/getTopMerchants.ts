import { merchantNameOf, type NamedSpend, TOP_COUNT } from './spending';

const LONGEST_NAME = 28;

/**
 * Returns the merchants that the user paid most often. Shortens the first merchant's name if it is
 * a long text from the bank, so that it fits into a heading.
 */
export function getTopMerchants(transactions: readonly NamedSpend[]) {
  const groups = new Map<
    string,
    { name: string; count: number; total: number; hasShortName: boolean }
  >();
  for (const spend of transactions) {
    const name = merchantNameOf(spend);
    const group = groups.get(name) ?? {
      name,
      count: 0,
      total: 0,
      hasShortName: spend.merchantShortName !== null,
    };
    groups.set(name, { ...group, count: group.count + 1, total: group.total + spend.amount });
  }
  const merchants = [...groups.values()]
    .sort((a, b) => b.count - a.count || b.total - a.total || a.name.localeCompare(b.name))
    .slice(0, TOP_COUNT)
    .map((group) => ({ ...group, average: Math.round(group.total / group.count) }));

  const [top, ...others] = merchants;
  if (!top || top.hasShortName || top.name.length <= LONGEST_NAME)
    return { merchants, truncation: null };
  return {
    merchants: [{ ...top, name: `${top.name.slice(0, LONGEST_NAME - 3)}...` }, ...others],
    truncation: { originalName: top.name, originalLength: top.name.length },
  };
}
