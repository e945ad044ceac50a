/*
 * Provides the dashboard's sample data: a user `journey` with a bank customer of their own, and
 * additions to the existing user `sam`.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { saveSetting } from '../../support/settings.ts';
import { storeVerifiedNumber } from '../phone/phoneNumbers.ts';
import { saveAttributes } from '../shell/userAttributes.ts';

/**
 * Goes back three months and then to the first day, so the oldest month is whole: 2027-03-31 gives
 * 2026-12-01.
 */
const since = (today: string) => startOfMonth(addMonths(today, -3));

function sam({ context }: UserDay): void {
  storeVerifiedNumber(context, '+16085550177', null);
  saveSetting(context, 'agent_terms', 'accepted');
  saveSetting(context, 'postal_code', '53703');
  saveAttributes(context, {
    isHomeOwner: true,
    isMarried: true,
    hasKids: true,
    isCarOwner: true,
    hasStudentLoans: true,
  });
}

export default {
  users: {
    journey: {
      name: 'Jordan Ellery',
      since,
      // Uses the same start as `since` above, so the bank data begins on the day from which the
      // user exists.
      make: ({ db, userId, today }) =>
        createBankCustomer(db, {
          id: 'journey',
          userId,
          plan: { kind: 'family', madeOn: today },
          from: since(today),
          today,
        }),
    },
  },
  additions: { sam },
} satisfies Samples;
