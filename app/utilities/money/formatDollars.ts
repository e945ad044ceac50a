import { dollarsToCents } from './dollarsToCents';
import { formatCurrency, type Shorten } from './formatCurrency';

/**
 * Removes characters such as "$" and ",", and returns the number at the start of the remaining
 * text.
 */
const readDollars = (text: string): string =>
  /^-?(?:\d+\.?\d*|\.\d+)/.exec(text.replace(/[^\d.-]/g, ''))?.[0] ?? '0';

/** Formats a value in dollars. By default, omits the cents, except for amounts below one dollar. */
export function formatDollars(
  value: number | string | null | undefined,
  { shorten }: { shorten?: Shorten | null } = {},
): string {
  const dollars = Number.isFinite(value) ? (value as number) : readDollars(String(value ?? ''));
  return formatCurrency({ amount: dollarsToCents(dollars), shorten: shorten ?? 'dollars' });
}
