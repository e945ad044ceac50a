/**
 * Chooses the badges for a calendar cell with five places, of which payroll takes two and charges
 * one. Income items are dropped when payroll stands for them. If the rest don't fit, one place
 * goes to a counter: with both pills, two places remain, so three items become one logo and "+2".
 */
export type DayBadge<Item> =
  { type: 'subscription'; item: Item } | { type: 'payroll' } | { type: 'aggregated'; text: string };

/** What a cell has room for, pills included. */
const PLACES = 5;

export function getBadges<Item extends { subscription: { isIncome: boolean } }>(
  hasPayroll: boolean,
  hasCharges: boolean,
  items: readonly Item[],
): DayBadge<Item>[] {
  const places = PLACES - (hasPayroll ? 2 : 0) - (hasCharges ? 1 : 0);
  const candidates = hasPayroll
    ? items.filter(({ subscription }) => !subscription.isIncome)
    : items;
  const shown = candidates.length > places ? candidates.slice(0, places - 1) : candidates;

  const badges: DayBadge<Item>[] = shown.map((item) => ({ type: 'subscription', item }));
  if (hasPayroll) badges.push({ type: 'payroll' });
  const hidden = candidates.length - shown.length;
  if (hidden > 0) badges.push({ type: 'aggregated', text: `+${hidden}` });
  return badges;
}
