import { SortOptionValue } from '~/components/transactions/filters/SortOptionValue';

export interface Section<Item> {
  /** The first day of the month, or "all" if the list is sorted by amount. */
  key: string;
  data: readonly Item[];
  hasHeader: boolean;
}

const BY_AMOUNT: ReadonlySet<SortOptionValue> = new Set([
  SortOptionValue.HIGH_TO_LOW,
  SortOptionValue.LOW_TO_HIGH,
]);

/** Takes the month from the text, because parsing the dates of a long list would take too long. */
const getMonth = ({ date }: { date: string }): string => `${date.slice(0, 7)}-01`;

/** Groups transactions by month. If they are sorted by amount, returns them as one section. */
export function getSections<Item extends { date: string }>(
  transactions: readonly Item[],
  sort: SortOptionValue,
): Section<Item>[] {
  if (BY_AMOUNT.has(sort)) return [{ key: 'all', data: transactions, hasHeader: false }];
  const months = new Map<string, Item[]>();
  for (const transaction of transactions) {
    const key = getMonth(transaction);
    const month = months.get(key);
    if (month) month.push(transaction);
    else months.set(key, [transaction]);
  }
  const sections = [...months].map(([key, data]) => ({ key, data, hasHeader: true }));
  sections.sort((a, b) => (a.key < b.key ? -1 : 1));
  return sort === SortOptionValue.MOST_RECENT ? sections.reverse() : sections;
}
