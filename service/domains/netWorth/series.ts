import { dayOf, todayOf, type ServiceContext } from '../../context.ts';
import type { BalanceInterval } from '../../schema.generated.ts';
import { addDays, toDay, toNumber } from '../../support/days.ts';
import { once } from '../../support/once.ts';
import type { AccountRow } from '../accounts/rows.ts';
import { loansOn, collateralOf, valueOf, valuesOf, type AssetRow } from './rows.ts';

export interface Entry {
  date: string;
  cents: number;
  /**
   * Whether the amount is calculated, not reported by the user or a bank. Lists show only reported
   * amounts.
   */
  isReckoned?: boolean;
  /** If set, the amount changes evenly by `cents` over the `days` until the next entry. */
  change?: { cents: number; days: number };
}

/** Oldest first. */
export type Series = Entry[];

export interface Span {
  interval: BalanceInterval;
  gteDate?: string | null | undefined;
}

const amountAfter = ({ cents, change }: Entry, days: number): number =>
  change ? cents + Math.round((change.cents * days) / change.days) : cents;

/** Returns the amount on a day, or 0 before the first entry. */
export function amountOn(series: Series, day: string): number {
  let [low, high] = [0, series.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (series[middle]!.date <= day) low = middle + 1;
    else high = middle;
  }
  const entry = series[low - 1];
  if (!entry?.change) return entry?.cents ?? 0;
  return amountAfter(entry, toNumber(day) - toNumber(entry.date));
}

/**
 * Sets how the amount changes between two entries. Up to the day when the user added the account or
 * asset, the change is even. After that day, a manual balance stays the same until the next entry.
 */
function fillPast(
  context: ServiceContext,
  { created_at: createdAt, source }: { created_at: string; source?: string },
  known: Series,
): Series {
  // After the user travels west, `createdAt` may fall on the day before the first amount. The extra
  // day makes up for that.
  const addedOn = addDays(dayOf(context, createdAt), 1);
  return known.map((entry, index) => {
    const next = known[index + 1];
    const isPast = next !== undefined && next.date <= addedOn;
    if (!next || (!isPast && source !== 'manual')) return entry;
    const days = toNumber(next.date) - toNumber(entry.date);
    if (days === 1) return entry;
    return { ...entry, change: { cents: isPast ? next.cents - entry.cents : 0, days } };
  });
}

/**
 * Adds an entry for each day between two known amounts, if that day's amount can be calculated.
 * Adds none before `first`.
 */
export const withDaysBetween = (series: Series, first: string): Series =>
  series.flatMap((entry) => {
    if (!entry.change) return entry;
    const known = toNumber(entry.date);
    const start = Math.max(known + 1, first ? toNumber(first) : known);
    const count = Math.max(0, known + entry.change.days - start);
    const between = Array.from({ length: count }, (_, index) => ({
      date: toDay(start + index),
      cents: amountAfter(entry, start + index - known),
      isReckoned: true,
    }));
    return [entry, ...between];
  });

/**
 * Returns an asset's values up to today. A partner in a time zone further east may have entered a
 * value for tomorrow. That value counts for today.
 */
export const valueSeries = (context: ServiceContext, asset: AssetRow): Series =>
  once(context, `values of ${asset.id}`, () => {
    const today = todayOf(context);
    const earlier = valuesOf(context, asset.id).filter(({ date }) => date < today);
    return fillPast(context, asset, [...earlier, { date: today, cents: valueOf(context, asset) }]);
  });

/** Returns an account's balances up to today. The last one is always the current balance. */
export const balanceSeries = (context: ServiceContext, account: AccountRow): Series =>
  once(context, `balances of ${account.id}`, () => {
    const today = todayOf(context);
    const stored = context.db
      .prepare(
        'SELECT date, balance AS cents FROM account_balances WHERE account_id = ? AND date < ? ORDER BY date',
      )
      .all(account.id, today) as unknown as Series;
    const { origination_date: date, original_amount: cents } = account;
    // Adds the amount on the day when the loan began, because the bank's history is short.
    // Otherwise, the asset that the loan paid for would seem free of debt before that history.
    const isOlder = date && cents && date < (stored[0]?.date ?? today);
    const start =
      isOlder && account.source !== 'manual' && collateralOf(context, account)
        ? [{ date, cents, isReckoned: true }]
        : [];
    const now = { date: today, cents: account.balance };
    return fillPast(context, account, [...start, ...stored, now]);
  });

const isChange = ({ cents }: Entry, index: number, all: Series) => cents !== all[index - 1]?.cents;

const partsOf = (context: ServiceContext, asset: AssetRow) => ({
  values: valueSeries(context, asset),
  loans: loansOn(context, asset).map((loan) => balanceSeries(context, loan)),
});

/**
 * Returns a function that calculates an asset's equity on a day. The equity is 0 before the asset's
 * first value.
 */
export function equityByDay(context: ServiceContext, asset: AssetRow): (day: string) => number {
  const { values, loans } = partsOf(context, asset);
  return (day) =>
    day < values[0]!.date
      ? 0
      : loans.reduce((left, loan) => left - amountOn(loan, day), amountOn(values, day));
}

/**
 * Returns an asset's equity on the days for which the user or a bank reported a new value or loan
 * balance.
 */
export function equityChanges(context: ServiceContext, asset: AssetRow): Series {
  const { values, loans } = partsOf(context, asset);
  const known = [values, ...loans].flatMap((series) =>
    series.filter((entry) => !entry.isReckoned).filter(isChange),
  );
  const equityOn = equityByDay(context, asset);
  return [...new Set(known.map(({ date }) => date))]
    .filter((date) => date >= values[0]!.date)
    .sort()
    .map((date) => ({ date, cents: equityOn(date) }))
    .filter(isChange);
}

const PERIODS: Record<BalanceInterval, (day: string) => string | number> = {
  day: (day) => day,
  // Weeks end on Sunday. Days are counted from January 1, 1970, and day 3 was a Sunday.
  week: (day) => Math.ceil((toNumber(day) - 3) / 7),
  month: (day) => day.slice(0, 7),
};

/** Keeps the very first item, and the last item of each interval. */
export function thinOut<Item extends { date: string }>(items: Item[], interval: BalanceInterval) {
  const periods = items.map(({ date }) => PERIODS[interval](date));
  return items.filter((_, index) => index === 0 || periods[index] !== periods[index + 1]);
}

/**
 * Returns the entries from `gteDate` on. Includes the last entry before that day, because its
 * amount applies until the next entry.
 */
export function since<Item extends Entry>(series: Item[], gteDate: Span['gteDate']): Item[] {
  const held = series.findLastIndex(({ date }) => date < (gteDate ?? ''));
  return series.slice(Math.max(0, held));
}
