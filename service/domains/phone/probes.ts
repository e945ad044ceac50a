/*
 * Prepares a pending code with a known value for Sam, and a verified number for another user.
 */
import type { Probes } from '../../domain.ts';
import { sign } from '../../auth/secrets.ts';
import { sendCode, subject } from './phoneCodes.ts';

const NUMBER = '(608) 555 0142';

export default {
  prepare(context) {
    const { db } = context;
    sendCode(context, NUMBER);
    // The real code is random, so its signature is replaced by one for `1234`. The signed number
    // must have the stored form, not the typed one.
    db.prepare('UPDATE phone_codes SET code_digest = ?').run(
      sign(db, subject('user_sam', '+16085550142', '1234')),
    );
    db.exec(`
      INSERT INTO phone_codes VALUES ('user_new', '+16085550199', '', 2, 1, 0);
      INSERT INTO verified_phones (user_id, number) VALUES ('user_new', '+16085550199')`);
  },
  values: { phoneNumber: NUMBER, 'VerifyPhoneNumberConfirmInput.code': '1234' },
} satisfies Probes;
