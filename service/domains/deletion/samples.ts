/*
 * Creates a sample user who cannot delete their account yet, because they owe a fee.
 */
import type { Samples } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { chargeFee } from '../billNegotiation/fees.ts';

/**
 * For 2027-03-05 this gives 2027-03-01 and then 2026-12-01.
 */
const since = (today: string) => addMonths(startOfMonth(today), -3);

export default {
  users: {
    leaving: {
      name: 'Lee Vaughn',
      since,
      make({ db, userId, today, context }) {
        createBankCustomer(db, {
          id: 'leaving',
          userId,
          plan: { kind: 'measured', busyness: 0.3 },
          from: since(today),
          today,
        });
        // Charges $45.00, which `selfDeleteIssues` reports as `outstanding_balance`.
        chargeFee(context, { cents: 4500 });
      },
    },
  },
} satisfies Samples;
