/*
 * Defines the sample users and how their bank data is made. `make` creates a bank customer whose
 * history starts on the same day that `since` returns. The user `new` has no `make`, and so starts
 * without a bank.
 */
import type { Samples, SampleUser } from '../domain.ts';
import { addMonths, startOfMonth } from '../support/days.ts';
import { createBankCustomer } from './createBankCustomer.ts';

/**
 * For example, a count of 14 on 2025-03-20 leads to 2024-01-20, and then to the start of that
 * month, 2024-01-01.
 */
const monthsAgo = (count: number) => (today: string) => startOfMonth(addMonths(today, -count));

function measured(
  id: string,
  name: string,
  { months, busyness, count }: { months: number; busyness: number; count: number },
): SampleUser {
  const since = monthsAgo(months);
  const plan = { kind: 'measured', busyness } as const;
  return {
    name,
    since,
    make: ({ db, userId, today }) =>
      createBankCustomer(db, { id, userId, plan, from: since(today), today, count }),
  };
}

export default {
  users: {
    sam: {
      name: 'Samira Okafor',
      since: monthsAgo(14),
      make({ db, userId, today }) {
        const plan = { kind: 'family', madeOn: today } as const;
        createBankCustomer(db, { id: 'sam', userId, plan, from: monthsAgo(14)(today), today });
      },
    },
    new: { name: 'Noah Lindqvist' },
    thousand: measured('thousand', 'Theo Marchetti', { months: 12, busyness: 1, count: 1000 }),
    twentythousand: measured('twentythousand', 'Tara Vandermeer', {
      months: 62,
      busyness: 3,
      count: 20_000,
    }),
  },
} satisfies Samples;
