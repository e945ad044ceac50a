import { randomInt } from 'node:crypto';
import { isSignedBy, sign } from '../../auth/secrets.ts';
import { requirePerson, ServiceError, type ServiceContext } from '../../context.ts';
import { change } from '../../support/change.ts';
import { readPhoneNumber, sendText, storeVerifiedNumber } from './phoneNumbers.ts';

const LIFETIME_MS = 600_000;
const MAX_TRIES = 5;
const MAX_TEXTS = 5;

const refusal = (kind: 'INVALID' | 'DUPLICATE' | 'THROTTLED', message: string) =>
  new ServiceError(`PHONE_NUMBER_VERIFICATION_${kind}`, message);

// Signed, since four digits could be found from a plain digest by trying them all.
const subject = (userId: string, number: string, code: string) =>
  `phone:${userId}:${number}:${code}`;

function requireFreeNumber(context: ServiceContext, text: string): string {
  const userId = requirePerson(context);
  const number = readPhoneNumber(text);
  if (!number) throw refusal('INVALID', 'This phone number is invalid.');
  const isTaken = context.db
    .prepare('SELECT 1 FROM verified_phones WHERE number = ? AND user_id <> ?')
    .get(number, userId);
  if (isTaken) throw refusal('DUPLICATE', 'This phone number is already used by another account.');
  return number;
}

export function sendCode(context: ServiceContext, phoneNumber: string): void {
  const { db } = context;
  const number = requireFreeNumber(context, phoneNumber);
  const code = String(randomInt(10_000)).padStart(4, '0');
  const now = context.now().toMillis();
  change(context, (_, userId) => {
    db.prepare('DELETE FROM phone_codes WHERE sent_at <= ?').run(now - LIFETIME_MS);
    if (db.prepare('SELECT 1 FROM phone_codes WHERE user_id = ?').all(userId).length >= MAX_TEXTS) {
      throw refusal(
        'THROTTLED',
        'You’ve asked for too many codes. Please try again in a few minutes.',
      );
    }
    db.prepare('UPDATE phone_codes SET is_void = 1 WHERE user_id = ? AND number = ?').run(
      userId,
      number,
    );
    db.prepare(
      'INSERT INTO phone_codes (user_id, number, code_digest, sent_at) VALUES (?, ?, ?, ?)',
    ).run(userId, number, sign(db, subject(userId, number, code)), now);
  });
  sendText(context, number, `Your Velmor Money code is ${code}. It expires in 10 minutes.`, code);
}

export function confirmCode(
  context: ServiceContext,
  phoneNumber: string,
  code: string,
  category: string | null,
): void {
  const { db } = context;
  const userId = requirePerson(context);
  const number = requireFreeNumber(context, phoneNumber);
  // Outside the change below: a refusal must not take its own try back.
  const pending = db
    .prepare(
      `UPDATE phone_codes SET tries = tries + 1
       WHERE user_id = ? AND number = ? AND NOT is_void AND sent_at > ?
       RETURNING code_digest, tries`,
    )
    .get(userId, number, context.now().toMillis() - LIFETIME_MS) as
    { code_digest: string; tries: number } | undefined;
  if (pending && pending.tries > MAX_TRIES) {
    throw refusal('THROTTLED', 'Too many wrong codes. Please ask for a new one.');
  }
  if (!pending || !isSignedBy(db, subject(userId, number, code), pending.code_digest)) {
    throw refusal('INVALID', 'This verification code is invalid.');
  }
  change(context, () => {
    db.prepare('UPDATE phone_codes SET is_void = 1 WHERE user_id = ?').run(userId);
    storeVerifiedNumber(context, number, category);
  });
}
