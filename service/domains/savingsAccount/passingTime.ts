/*
 * On each day, keeps the books first and then makes automatic deposits for the open plans whose
 * deposit day it is.
 */
import type { PassingTime } from '../../domain.ts';
import { depositAutomatically, isDepositDay } from './automaticDeposits.ts';
import { keepBooks } from './keepBooks.ts';
import { openPlans } from './rows.ts';

export default {
  onDay({ context, today }) {
    keepBooks(context);
    for (const plan of openPlans(context)) {
      if (isDepositDay(plan, today)) depositAutomatically(context, plan);
    }
  },
} satisfies PassingTime;
