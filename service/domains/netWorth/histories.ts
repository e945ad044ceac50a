/*
 * Computes the points of the net worth, asset and debt charts. Each counted account or asset
 * becomes a first day and a function that gives its amount on a day. `daysOf` picks the days from
 * those first days, and `totalOn` adds up the amounts for each of them. With `useEquity`, assets
 * count with their equity and secured debts drop out, so that no loan is subtracted twice.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import { toDay, toNumber } from '../../support/days.ts';
import { accountAssetTypeOf, ASSET_CATEGORIES, debtKindOf, COLLATERAL_TYPES } from './kinds.ts';
import { assetAccounts, assets, debtAccounts, loansOn, type AssetRow } from './rows.ts';
import {
  amountOn,
  balanceSeries,
  equityByDay,
  thinOut,
  valueSeries,
  type Series,
  type Span,
} from './series.ts';

type Options = Span & { useEquity?: boolean | null | undefined };

interface Amounts {
  /** The first day with a known amount. */
  first: string;
  /**
   * Must also answer for days before `first`, because the members of one chart start on different
   * days.
   */
  on: (day: string) => number;
}

interface Counted extends Amounts {
  group: string;
}

/** Labels of the groups, in the order in which the chart stacks them. */
const LABELS: Record<string, string> = {
  cash: 'Cash',
  investments: 'Investments',
  financed: 'With Loans',
  other: 'Other',
  credit: 'Credit Cards',
  loans: 'Loans',
  secured: 'Asset-Backed',
};

/**
 * Needs a series with at least one entry, oldest first.
 */
const amountsOf = (series: Series): Amounts => ({
  first: series[0]!.date,
  on: (day) => amountOn(series, day),
});

function assetAmounts(
  context: ServiceContext,
  asset: AssetRow,
  { useEquity }: Pick<Options, 'useEquity'>,
): Amounts {
  const values = amountsOf(valueSeries(context, asset));
  // Replaces the amounts but keeps `first`, so an equity chart starts with the asset even if its
  // loan has older balances.
  return useEquity ? { ...values, on: equityByDay(context, asset) } : values;
}

// Does not leave out closed savings accounts, because the chart also shows the time before they
// were closed.
const countedAssets = (context: ServiceContext, options: Options): Counted[] => [
  ...assetAccounts(context)
    .filter((account) => account.include_in_net_worth)
    .map((account) => ({
      group: accountAssetTypeOf(account) === 'investment' ? 'investments' : 'cash',
      ...amountsOf(balanceSeries(context, account)),
    })),
  ...[...assets(context).values()]
    .filter((asset) => asset.include_in_net_worth)
    .map((asset) => ({
      group: loansOn(context, asset).length > 0 ? 'financed' : ASSET_CATEGORIES[asset.type]!,
      ...assetAmounts(context, asset, options),
    })),
];

const countedDebts = (context: ServiceContext, { useEquity }: Options): Counted[] =>
  debtAccounts(context).flatMap((account) => {
    const kind = debtKindOf(context, account);
    // Goes by the kind of debt, so a mortgage counts as secured even if no home has been added for
    // it.
    const isSecured = kind in COLLATERAL_TYPES;
    if (!account.include_in_net_worth || (useEquity && isSecured)) return [];
    const group = isSecured ? 'secured' : kind === 'credit' ? 'credit' : 'loans';
    return [{ group, ...amountsOf(balanceSeries(context, account)) }];
  });

/**
 * Returns the days that a chart shows, up to today. They begin at `gteDate`, but not before the
 * first known amount.
 */
function daysOf(
  context: ServiceContext,
  counted: Amounts[],
  { interval, gteDate }: Span,
): string[] {
  const today = todayOf(context);
  // Days in this format sort by date as plain text. Including today covers an empty list and first
  // days that lie in the future.
  const earliest = [today, ...counted.map(({ first }) => first)].sort()[0]!;
  const first = toNumber(gteDate && gteDate > earliest ? gteDate : earliest);
  // Counts both ends: March 28 to 31 is 3 + 1 = 4 days. If `gteDate` lies after today, the list is
  // empty.
  const days = Array.from({ length: toNumber(today) - first + 1 }, (_, index) => ({
    date: toDay(first + index),
  }));
  return thinOut(days, interval).map(({ date }) => date);
}

const totalOn = (counted: Counted[], day: string) =>
  counted.reduce((sum, { on }) => sum + on(day), 0);

export function netWorthHistory(context: ServiceContext, options: Options) {
  const [owned, owed] = [countedAssets(context, options), countedDebts(context, options)];
  return daysOf(context, [...owned, ...owed], options).map((date) => {
    const [asset, debt] = [totalOn(owned, date), totalOn(owed, date)];
    return { date, asset, debt, netWorth: asset - debt };
  });
}

const groupHistory =
  (count: typeof countedAssets) => (context: ServiceContext, options: Options) => {
    const counted = count(context, options);
    // Follows the order of `LABELS`. Empty groups are dropped before the numbering, so
    // `stackOrder` has no gaps.
    const groups = Object.entries(LABELS)
      .map(([key, label]) => ({ label, members: counted.filter(({ group }) => group === key) }))
      .filter(({ members }) => members.length > 0);
    // `total` adds up the members directly. It matches the sum of the groups only while each
    // group's key is in `LABELS`.
    return daysOf(context, counted, options).map((date) => ({
      date,
      total: totalOn(counted, date),
      groups: groups.map(({ label, members }, stackOrder) => ({
        label,
        value: totalOn(members, date),
        stackOrder,
      })),
    }));
  };

export const assetHistory = groupHistory(countedAssets);
export const debtHistory = groupHistory(countedDebts);

export function assetChart(context: ServiceContext, asset: AssetRow, options: Options) {
  const amounts = assetAmounts(context, asset, options);
  return daysOf(context, [amounts], options).map((date) => ({
    date,
    balanceCents: amounts.on(date),
  }));
}
