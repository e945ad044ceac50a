/*
 * Defines three sample users, each in a different stage of a challenge. member creates the bank
 * customer that they have in common and then calls `join`. As createChallenge can only start a
 * challenge today, `join` moves it into the past afterwards.
 */
import type { SampleUser, Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';
import { createChallenge } from './createChallenge.ts';
import { moveChallengesBack } from './moveChallengesBack.ts';
import { updateChallenge } from './updateChallenge.ts';

// Returns the sign-up day of these sample users. It is at least 90 days ago, because newer users do
// not get the recommendation survey.
const since = (today: string) =>
  startOfMonth(addMonths(addMonths(today, -3), today.endsWith('-01') ? -1 : 0));

const member = (id: string, name: string, join: (day: UserDay) => void): SampleUser => ({
  name,
  since,
  make(day) {
    const { db, userId, today } = day;
    const plan = { kind: 'family', madeOn: today } as const;
    createBankCustomer(db, { id, userId, plan, from: since(today), today });
    join(day);
  },
});

export default {
  users: {
    pulse: member('pulse', 'Priya Ulsen', ({ context }) => {
      const challengeId = createChallenge(context, { type: 'financial_pulse' })!;
      // The order gives each step its own day. The challenge ends up started three days ago, while
      // its second login was recorded one day ago.
      moveChallengesBack(context, 2);
      updateChallenge(context, { challengeId, data: { logins: 2 } });
      moveChallengesBack(context, 1);
    }),
    snapshot: member('snapshot', 'Sasha Napier', ({ context }) => {
      createChallenge(context, { type: 'weekly_snapshot' });
      moveChallengesBack(context, 14);
    }),
    habit: member('habit', 'Hal Abbott', ({ context, today }) => {
      // These are the bounds that the challenge has after the move: it starts 31 days ago and ends
      // 30 days later, yesterday.
      const spent = sumTransactions(context, {
        metaCategory: 'spent',
        gteDate: addDays(today, -31),
        ltDate: addDays(today, -1),
      });
      // A round limit that the user exceeded by $500 to $1,000.
      const limit = (Math.floor(spent / 50_000) - 1) * 50_000;
      // For example, spending of 162,000 cents gives a limit of (3 - 1) * 50,000 = 100,000,
      // exceeded by $620. Spending below 50,000 cents would make the limit negative.
      createChallenge(context, { type: 'bad_habit_breaker', data: { spend_limit: limit } });
      moveChallengesBack(context, 31);
    }),
  },
} satisfies Samples;
