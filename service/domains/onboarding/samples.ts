/*
 * Defines sample users who are still in onboarding or come from the earlier app. Their banks are
 * created first and then, where wanted, marked as disconnected.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays } from '../../support/days.ts';
import { saveSetting } from '../../support/settings.ts';

const since = (today: string) => addDays(today, -90);

function addBank({ db, userId, today }: UserDay, institution: string, isBroken: boolean): void {
  // For `user_former` and `crestline` this is `former_crestline`, and the connection below is
  // `connection_former_crestline_crestline`. If the two forms drift apart, the update matches no
  // row and the bank stays connected.
  const id = `${userId.replace('user_', '')}_${institution}`;
  const plan = { kind: 'linked', institution, linkedOn: today } as const;
  createBankCustomer(db, { id, userId, plan, from: since(today), today });
  if (!isBroken) return;
  db.prepare(
    `UPDATE master_accounts SET status = 'disconnected', meta_status = 'requires_attention'
     WHERE id = ?`,
  ).run(`connection_${id}_${institution}`);
}

export default {
  users: {
    returning: {
      name: 'Renata Solberg',
      since,
      make(sample) {
        sample.db
          .prepare('UPDATE users SET terms_accepted_at = NULL, onboarded_at = NULL WHERE id = ?')
          .run(sample.userId);
        saveSetting(sample.context, 'declined_data_sharing', '["velmor_signature_card"]');
        addBank(sample, 'copperline', true);
      },
    },
    tour: {
      name: 'Tobias Achterberg',
      variants: { 'cut-waste-journey': 'savings' },
      make: ({ db, userId }) =>
        void db.prepare('UPDATE users SET onboarded_at = NULL WHERE id = ?').run(userId),
    },
    former: {
      name: 'Farah Delacroix',
      since,
      // The setting is what makes the app ask this user to link banks again. One bank is broken
      // and the other works.
      make(sample) {
        saveSetting(sample.context, 'used_former_app', 'yes');
        addBank(sample, 'crestline', true);
        addBank(sample, 'bluefield', false);
      },
    },
  },
} satisfies Samples;
