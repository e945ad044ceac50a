import type { Samples, UserDay } from '../../domain.ts';
import { createHousehold } from '../../household/createHousehold.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { saveSetting } from '../../support/settings.ts';

const since = (today: string) => startOfMonth(addMonths(today, -3));

function sam({ db, userId, context }: UserDay): void {
  const phone = '6085550142';
  db.prepare('UPDATE users SET phone = ? WHERE id = ?').run(phone, userId);
  saveSetting(context, 'verified_phone', phone);
  saveSetting(context, 'agent_terms', 'accepted');
}

export default {
  users: {
    journey: {
      name: 'Jordan Ellery',
      since,
      make: ({ db, userId, today }) =>
        createHousehold(db, {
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
