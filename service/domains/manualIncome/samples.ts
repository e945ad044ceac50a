/*
 * Defines a sample user on the payday plan, created from the first day of the month five months
 * back: for 2024-08-20, that is 2024-03-01.
 */
import type { Samples } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';

const since = (today: string) => startOfMonth(addMonths(today, -5));

export default {
  users: {
    payday: {
      name: 'Paz Dayton',
      since,
      make: ({ db, userId, today }) =>
        createBankCustomer(db, {
          id: 'payday',
          userId,
          plan: { kind: 'payday' },
          from: since(today),
          today,
        }),
    },
  },
} satisfies Samples;
