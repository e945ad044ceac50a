/*
 * Defines one sample customer and an addition to another sample user, with all dates relative to
 * `today`.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { monthlyMedian } from './fullMonths.ts';
import { setSpendProjectionEnabled } from './spendProjection.ts';
import { setSpendLimit } from './spendLimit.ts';

const since = (today: string) => startOfMonth(addMonths(today, -6));

function sam({ context, today }: UserDay): void {
  const usual = monthlyMedian(context, 'spent', startOfMonth(today));
  // Rounds up to whole hundreds of dollars: 123_456 cents become 130_000. Starting twelve months
  // back makes the limit apply to past months as well.
  setSpendLimit(context, addMonths(today, -12), Math.ceil(usual / 10_000) * 10_000);
  setSpendProjectionEnabled(context, true);
}

export default {
  users: {
    limits: {
      name: 'Lina Mitchell',
      since,
      make: ({ db, userId, today }) =>
        createBankCustomer(db, {
          id: 'limits',
          userId,
          plan: { kind: 'renter' },
          from: since(today),
          today,
        }),
    },
  },
  additions: { sam },
} satisfies Samples;
