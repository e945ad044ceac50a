import { dollarsToCents } from './dollarsToCents';
import { formatCurrency, type Shorten } from './formatCurrency';

/** Takes the number at the start of what is left without signs such as "$" and ",". */
const readDollars = (text: string): string =>
  /^-?(?:\d+\.?\d*|\.\d+)/.exec(text.replace(/[^\d.-]/g, ''))?.[0] ?? '0';

/** Formats a value in dollars, without cents unless told otherwise. */
export function formatDollars(
  value: number | string | null | undefined,
  { shorten }: { shorten?: Shorten | null } = {},
): string {
  const dollars = Number.isFinite(value) ? (value as number) : readDollars(String(value ?? ''));
  return formatCurrency({ amount: dollarsToCents(dollars), shorten: shorten ?? 'dollars' });
}
