import { getPluralHeader } from '~/models/recurring/getPluralHeader';

const toMonths = (date: string): number => Number(date.slice(0, 4)) * 12 + Number(date.slice(5, 7));

/**
 * Returns the time that the transactions cover, such as "1 year, 2 months". Includes the first and
 * the last month. The transactions must be sorted, newest first.
 */
export function getDateDifferenceText(nodes: readonly { date: string }[]): string {
  const [newest] = nodes;
  const oldest = nodes.at(-1);
  if (!newest || !oldest) return '';
  const months = toMonths(newest.date) - toMonths(oldest.date) + 1;
  return Object.entries({ year: Math.floor(months / 12), month: months % 12 })
    .filter(([, count]) => count > 0)
    .map(([unit, count]) => getPluralHeader(count, unit))
    .join(', ');
}
