import { requireHousehold, type ServiceContext } from '../../context.ts';
import type {
  NetWorthResolvers,
  Resolvers,
  NetWorthHistoryGroup,
  NetWorthNetWorthHistoryArgs,
} from '../../schema.generated.ts';
import { accounts, connections, institutions, type AccountRow } from '../accounts/rows.ts';
import { isClosedAccount } from '../savingsPlans/settledFigures.ts';

const isDebt = ({ category }: AccountRow) => category === 'credit' || category === 'loan';

function debtKind({ category, custom_type: type, name }: AccountRow): string {
  if (category === 'credit') return 'credit';
  if (type === 'mortgage') return 'mortgage';
  return /auto|car/i.test(name) ? 'auto' : /student/i.test(name) ? 'student' : 'personal';
}

const institutionOf = (context: ServiceContext, account: AccountRow) =>
  institutions(context).get(connections(context).get(account.master_account_id)!.institution_id);

function assets(context: ServiceContext) {
  return [...accounts(context).values()]
    .filter((account) => account.enabled && !isDebt(account) && !isClosedAccount(context, account))
    .map((account) => ({
      __typename: 'AccountNetWorthAsset' as const,
      id: `asset_${account.id}`,
      type: account.custom_type,
      includeInNetWorth: Boolean(account.include_in_net_worth),
      valueCents: account.balance,
      name: account.custom_name ?? account.name,
      institution: institutionOf(context, account),
      accountNodeId: account.id,
    }));
}

function debts(context: ServiceContext, connectionId?: string | null) {
  return [...accounts(context).values()]
    .filter(
      (account) =>
        account.enabled &&
        isDebt(account) &&
        (!connectionId || account.master_account_id === connectionId),
    )
    .map((account) => ({
      __typename:
        account.category === 'credit'
          ? ('CreditCardAccountNetWorthDebt' as const)
          : ('LoanAccountNetWorthDebt' as const),
      id: `debt_${account.id}`,
      name: account.custom_name ?? account.name,
      type: debtKind(account),
      source: account.source,
      balanceCents: account.balance,
      includeInNetWorth: Boolean(account.include_in_net_worth),
      institution: institutionOf(context, account),
      apr: account.apr,
      accountNodeId: account.id,
      account,
      limitCents: account.credit_limit,
      originalAmountCents: account.original_amount,
    }));
}

const GROUPS = {
  day: 'date',
  week: "date(date, 'weekday 0')",
  month: 'substr(date, 1, 7)',
};

/** One row per day and kind of account, for the last day of each interval. */
function totals(context: ServiceContext, { interval, gteDate }: NetWorthNetWorthHistoryArgs) {
  return context.db
    .prepare(
      `WITH days AS (
         SELECT max(date) AS date FROM account_balances
         WHERE account_id IN (SELECT id FROM accounts WHERE user_id = ?1) AND date >= ?2
         GROUP BY ${GROUPS[interval]})
       SELECT days.date AS date, iif(category = 'savings_plan', 'cash', category) AS category,
         sum(account_balances.balance) AS total FROM days
       JOIN accounts ON user_id = ?1 AND enabled = 1 AND include_in_net_worth = 1
       JOIN account_balances ON account_balances.account_id = accounts.id
         AND account_balances.date = (
           -- A silent account keeps the balance that was last heard of.
           SELECT max(date) FROM account_balances AS earlier
           WHERE earlier.account_id = accounts.id AND earlier.date <= days.date)
       GROUP BY 1, 2 ORDER BY days.date`,
    )
    .all(requireHousehold(context), gteDate ?? '') as unknown as {
    date: string;
    category: string;
    total: number;
  }[];
}

const netWorthHistory: NetWorthResolvers['netWorthHistory'] = (_, args, context) => {
  const points = new Map<string, { date: string; asset: number; debt: number }>();
  for (const { date, category, total } of totals(context, args)) {
    const point = points.get(date) ?? { date, asset: 0, debt: 0 };
    points.set(date, point);
    point[category === 'credit' || category === 'loan' ? 'debt' : 'asset'] += total;
  }
  return [...points.values()].map((point) => ({ ...point, netWorth: point.asset - point.debt }));
};

const LABELS: Record<string, string> = {
  cash: 'Cash',
  investment: 'Investments',
  credit: 'Credit Cards',
  loan: 'Loans',
};

const groupHistory =
  (categories: string[]): NetWorthResolvers['assetHistory'] =>
  (_, args, context) => {
    const points = new Map<
      string,
      { date: string; total: number; groups: NetWorthHistoryGroup[] }
    >();
    for (const { date, category, total } of totals(context, args)) {
      const stackOrder = categories.indexOf(category);
      if (stackOrder < 0) continue;
      const point = points.get(date) ?? { date, total: 0, groups: [] };
      points.set(date, point);
      point.total += total;
      point.groups.push({ label: LABELS[category]!, value: total, stackOrder });
    }
    return [...points.values()];
  };

const resolvers: Resolvers = {
  User: { netWorth: () => ({}) },
  NetWorth: {
    assets: (_, __, context) => assets(context),
    debts: (_, { masterAccountNodeId }, context) => debts(context, masterAccountNodeId),
    netWorthHistory,
    assetHistory: groupHistory(['cash', 'investment']),
    debtHistory: groupHistory(['credit', 'loan']),
  },
};

export default resolvers;
