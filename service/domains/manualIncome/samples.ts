import type { Samples } from '../../domain.ts';
import { createHousehold } from '../../household/createHousehold.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';

const since = (today: string) => startOfMonth(addMonths(today, -5));

export default {
  users: {
    payday: {
      name: 'Paz Dayton',
      since,
      make: ({ db, userId, today }) =>
        createHousehold(db, {
          id: 'payday',
          userId,
          plan: { kind: 'payday' },
          from: since(today),
          today,
        }),
    },
  },
} satisfies Samples;
