import { randomInt } from 'node:crypto';
import { isSignedBy, sign } from '../../auth/secrets.ts';
import { requirePerson, ServiceError, type ServiceContext } from '../../context.ts';
import type { VerifyPhoneNumberConfirmInput } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { readPhoneNumber, sendText, storeVerifiedNumber } from './phoneNumbers.ts';

const LIFETIME_MS = 600_000;
const MAX_TRIES = 5;
const MAX_TEXTS = 5;

const refusal = (kind: 'INVALID' | 'DUPLICATE' | 'THROTTLED', message: string) =>
  new ServiceError(`PHONE_NUMBER_VERIFICATION_${kind}`, message);

// Returns the text to sign for a code. Only the signature is stored, because a plain hash would
// reveal the four digits to anyone who tries them all.
export const subject = (userId: string, number: string, code: string) =>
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

const REFUSALS = {
  THROTTLED: 'Too many wrong codes. Please ask for a new one.',
  INVALID: 'This verification code is invalid.',
};

/** Returns the reason why a code is refused, if any. Each call counts as a try. */
function findRefusal(
  context: ServiceContext,
  number: string,
  code: string,
): keyof typeof REFUSALS | null {
  const { db } = context;
  const userId = requirePerson(context);
  const pending = db
    .prepare(
      `UPDATE phone_codes SET tries = tries + 1
       WHERE user_id = ? AND number = ? AND NOT is_void AND sent_at > ?
       RETURNING code_digest, tries`,
    )
    .get(userId, number, context.now().toMillis() - LIFETIME_MS) as
    { code_digest: string; tries: number } | undefined;
  if (pending && pending.tries > MAX_TRIES) return 'THROTTLED';
  return pending && isSignedBy(db, subject(userId, number, code), pending.code_digest)
    ? null
    : 'INVALID';
}

/**
 * Verifies a phone number. A code works once, but a retry after a lost response has the same result
 * as the first try.
 */
export function confirmCode(
  context: ServiceContext,
  input: VerifyPhoneNumberConfirmInput,
  category: string | null,
): void {
  const { result: refused } = changeOnce(
    context,
    'verifyPhoneNumberConfirm',
    input,
    (_, userId) => {
      const number = requireFreeNumber(context, input.phoneNumber);
      const reason = findRefusal(context, number, input.code);
      // Returns the reason instead of throwing an error, because an error would also undo the
      // counting of this try.
      if (reason) return reason;
      context.db.prepare('UPDATE phone_codes SET is_void = 1 WHERE user_id = ?').run(userId);
      storeVerifiedNumber(context, number, category);
      return null;
    },
  );
  if (refused) throw refusal(refused, REFUSALS[refused]);
}
