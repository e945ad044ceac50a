/*
 * Lists deposits by month so that the user can mark some as income, then finds and stores the
 * income behind the marked ones. submitIncomeTransactions writes nothing and only returns what
 * findIncomes makes of the chosen deposits. submitManualIncomeRules runs findIncomes again on the
 * confirmed ids and passes each result to storeIncome within one change.
 */
import { DateTime } from 'luxon';
import type { Resolvers, UserResolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { startOfMonth } from '../../support/days.ts';
import { accounts } from '../accounts/rows.ts';
import { activeSubscriptions } from '../recurring/subscriptions.ts';
import { findIncomes, received, recentDeposits } from './incomes.ts';
import { storeIncome } from './storeIncome.ts';

const DOLLARS = new Intl.NumberFormat('en-US', {
  style: 'currency',
  currency: 'USD',
  maximumFractionDigits: 0,
});

const transactionsTimeline: UserResolvers['transactionsTimeline'] = (
  _,
  { accountIds },
  context,
) => {
  // Checks the ids before reading deposits, so one unknown account refuses the whole request.
  for (const id of accountIds) requireFound(accounts(context).get(id), 'accountIds');
  const deposits = accountIds.length > 0 ? recentDeposits(context, accountIds) : [];
  // Map.groupBy keeps months in the order in which the deposits first mention them. Amounts are in
  // cents: 123456 is shown as $1,235.
  return {
    timeline: [...Map.groupBy(deposits, ({ date }) => startOfMonth(date))].map(
      ([month, transactions]) => ({
        month: DateTime.fromISO(month).toFormat('MMMM yyyy', { locale: 'en-US' }),
        displayAmount: DOLLARS.format(received(transactions) / 100),
        transactions,
      }),
    ),
  };
};

const resolvers: Resolvers = {
  User: {
    transactionsTimeline,
    shouldShowManualIncome: (_, __, context) =>
      !activeSubscriptions(context).some((row) => row.is_income),
  },
  Mutation: {
    submitIncomeTransactions(_, { input }, context) {
      const incomes = findIncomes(context, input.transactionIds, 'transactionIds');
      // An income with a paycheck goes into the first list and one without into the second, never
      // both.
      return {
        clientMutationId: input.clientMutationId,
        recurringIncomes: incomes.flatMap(({ paycheck, ...income }) =>
          paycheck ? [{ ...income, ...paycheck }] : [],
        ),
        aperiodicIncomes: incomes.filter(({ paycheck }) => !paycheck),
      };
    },
    // Calculates amounts and schedules from the deposits, because the values in the request may be
    // wrong.
    submitManualIncomeRules: (_, { input }, context) =>
      change(context, () => {
        // Takes nothing but ids from both lists, so a deposit sent as aperiodic can still end up
        // with a paycheck. Without ids, nothing is stored and success is false.
        const ids = [
          ...input.recurringIncomes.flatMap(({ transactions }) => transactions.map(({ id }) => id)),
          ...input.aperiodicIncomes.flatMap(({ transactionIds }) => transactionIds),
        ];
        const incomes = ids.length > 0 ? findIncomes(context, ids, 'transactionIds') : [];
        for (const income of incomes) storeIncome(context, income);
        return { clientMutationId: input.clientMutationId, success: incomes.length > 0 };
      }),
  },
};

export default resolvers;
