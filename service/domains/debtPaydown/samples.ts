import type { Samples, UserDay } from '../../domain.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { insertPlan } from './plans.ts';

function sam({ context, today }: UserDay): void {
  const keys = bankCustomerKeys('sam');
  // The plan begins on the last day of a month. Purchases before this day do not count, so Sam
  // meets the goal for that month.
  const firstDay = addDays(addMonths(startOfMonth(today), -3), -1);
  insertPlan(context, {
    firstDay,
    createdAt: `${firstDay}T12:00:00.000Z`,
    goals: [
      { accountId: keys.account('cash_back'), cents: 20_000, order: 0 },
      { accountId: keys.account('visa'), cents: 10_000, order: 1 },
    ],
  });
}

export default { additions: { sam } } satisfies Samples;
