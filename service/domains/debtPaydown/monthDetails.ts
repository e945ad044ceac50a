import { todayOf, type ServiceContext } from '../../context.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { type AccountRow, accounts, hasOnlyStatements } from '../accounts/rows.ts';
import { amountOn, balanceSeries } from '../netWorth/series.ts';
import { listTransactions } from '../transactions/listTransactions.ts';
import { goalsIn, type PlanRow } from './plans.ts';

const sum = <Item>(items: Item[], centsOf: (item: Item) => number): number =>
  items.reduce((total, item) => total + centsOf(item), 0);

/**
 * Returns the card's balance at the end of the month. An unknown balance is `Infinity`, so that it
 * does not limit the month's goal.
 */
function closingBalance(context: ServiceContext, card: AccountRow, nextMonth: string): number {
  if (hasOnlyStatements(card)) return Infinity;
  if (nextMonth > todayOf(context)) return card.balance;
  const known = balanceSeries(context, card);
  if (known[0]!.date < nextMonth) return amountOn(known, addDays(nextMonth, -1));
  const since = listTransactions(context, { accountIds: [card.id], gteDate: nextMonth });
  return card.balance - sum(since, ({ amount }) => amount);
}

/**
 * Returns what the user spent, paid and still has to pay on one credit card in a month. Uses the
 * transactions that the app lists for the card, so that the amounts match.
 */
function figures(
  context: ServiceContext,
  plan: PlanRow,
  month: string,
  card: AccountRow,
  goal: number,
) {
  const nextMonth = addMonths(month, 1);
  const rows = listTransactions(context, {
    accountIds: [card.id],
    gteDate: month,
    ltDate: nextMonth,
  });
  const paid = sum(rows, ({ amount }) => Math.max(0, -amount));
  const spend = sum(rows, ({ amount, date }) => (date < plan.first_day ? 0 : Math.max(0, amount)));
  const owed = closingBalance(context, card, nextMonth) + paid - spend;
  const commitment = Math.max(0, Math.min(goal, owed));
  const obligation = commitment + spend;
  return {
    originalCommitmentCents: goal,
    monthlyCommitmentCents: commitment,
    spendThisMonthCents: spend,
    monthlyObligationCents: obligation,
    paidCappedThisMonthCents: Math.min(paid, obligation),
    leftToPayCents: Math.max(0, obligation - paid),
  };
}

export function monthDetails(context: ServiceContext, plan: PlanRow, month: string) {
  const cards = goalsIn(context, plan.id, month)
    .flatMap((goal) => {
      const account = accounts(context).get(goal.accountId);
      // Leave out hidden cards. Their payments do not count, so their goal could never be met.
      return account?.enabled ? [{ ...goal, account }] : [];
    })
    .map(({ account, cents, order }, index) => ({
      id: `${plan.id}:${month}:${account.id}`,
      account,
      payoffOrder: order,
      isPriority: Number(index === 0),
      ...figures(context, plan, month, account, cents),
    }));
  return {
    planId: plan.id,
    monthStart: month,
    planCreatedAt: plan.created_at,
    oldestDebitDate: plan.first_day,
    accounts: cards,
    totalOriginalCommitmentCents: sum(cards, (card) => card.originalCommitmentCents),
    totalCommitmentCents: sum(cards, (card) => card.monthlyCommitmentCents),
    totalObligationCents: sum(cards, (card) => card.monthlyObligationCents),
    totalPaidCappedCents: sum(cards, (card) => card.paidCappedThisMonthCents),
  };
}
