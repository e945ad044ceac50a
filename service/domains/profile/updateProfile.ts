/*
 * Checks and saves changes to a person's profile. Every given field is checked first, and writing
 * starts only when none has a problem. A new email address also moves the linked Velmor account,
 * removes links and codes for the old address, and sends a notice there.
 */
import type { DatabaseSync } from 'node:sqlite';
import { isEmail } from '../../auth/profile.ts';
import { findUser, findUserByEmail, type StoredUser } from '../../auth/users.ts';
import { findVelmorAccountByEmail } from '../../auth/velmorAccounts.ts';
import { ServiceError, type ServiceContext } from '../../context.ts';
import type { UpdateUserInput } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';
import { readPhoneNumber, verifiedNumber } from '../phone/phoneNumbers.ts';

type Field = keyof UpdateUserInput;
/**
 * Gets trimmed text and returns a message for the user, or false if the text is acceptable.
 */
type Check = (text: string, context: ServiceContext, user: StoredUser) => string | false;

/**
 * An address is also taken if its Velmor account is linked to no user, because the missing id
 * differs from `userId`.
 */
function isTaken(db: DatabaseSync, email: string, userId: string): boolean {
  const [user, account] = [findUserByEmail(db, email), findVelmorAccountByEmail(db, email)];
  return Boolean((user && user.id !== userId) || (account && account.userId !== userId));
}

/**
 * The `Record` type makes the compiler demand a check for every field of the input. The order
 * matters too, because the first problem becomes the main message.
 */
const CHECKS: Record<Field, Check> = {
  name: (text) =>
    text === ''
      ? 'Name is required'
      : (text.length > 100 || /[<>\p{Cc}]/u.test(text)) && 'Name is invalid',
  email(text, { db }, user) {
    // An unchanged address passes at once. Otherwise a separate Velmor account with the same
    // address would block every save that includes it.
    if (text.toLowerCase() === user.email) return false;
    return isEmail(text)
      ? isTaken(db, text, user.id) && 'This email is already in use'
      : 'Email is invalid';
  },
  // Accepts only the verified number. A new number is stored when the user verifies it with a code,
  // not here.
  mobile_phone_number(text, context) {
    const number = readPhoneNumber(text);
    return (
      (number === null || number !== verifiedNumber(context)) && 'Please verify this number first'
    );
  },
  // Empty text is allowed, because it clears the postal code.
  postalCode: (text) => !/^(\d{5})?$/.test(text) && 'Postal code must have five digits',
};

function rename(db: DatabaseSync, userId: string, name: string): void {
  // The first word becomes the first name and the rest the last name: 'Bea van Byron' gives 'Bea'
  // and 'van Byron', and 'Cleo' gives an empty last name.
  const [first = '', ...rest] = name.split(/\s+/);
  db.prepare('UPDATE users SET name = ?, first_name = ?, last_name = ? WHERE id = ?').run(
    name,
    first,
    rest.join(' '),
    userId,
  );
}

/**
 * Changes the email address for the app's own login and for the Velmor account. Links and codes
 * sent to the old address stop working.
 */
function moveAddress(db: DatabaseSync, user: StoredUser, email: string): void {
  db.prepare('UPDATE users SET email = ? WHERE id = ?').run(email, user.id);
  db.prepare('UPDATE velmor_accounts SET email = ? WHERE user_id = ?').run(email, user.id);
  for (const table of ['one_time_tokens', 'email_codes']) {
    // `user` was read before the update, so `user.email` is still the old address here.
    db.prepare(`DELETE FROM ${table} WHERE email = ?`).run(user.email);
  }
}

/** Saves all given fields. If any of them is invalid, saves none and reports every invalid one. */
export function updateProfile(context: ServiceContext, input: UpdateUserInput): void {
  const { db } = context;
  // Returns the old address only if it was replaced, so the notice is sent after the change and
  // not for other edits.
  const oldAddress = change(context, (_, personId) => {
    const user = findUser(db, personId)!;
    const fields: Record<string, string> = {};
    for (const [field, check] of Object.entries(CHECKS)) {
      // A field that is missing or null stays undefined and is skipped.
      const text = input[field as Field]?.trim();
      const problem = text !== undefined && check(text, context, user);
      if (problem) fields[field] = problem;
    }
    const [message] = Object.values(fields);
    if (message) throw new ServiceError('VALIDATION_FAILED', message, { fields });

    if (input.name) rename(db, personId, input.name.trim());
    // Tests the type and not the truth of the value, so that empty text gets through and is saved
    // as null.
    if (typeof input.postalCode === 'string')
      saveSetting(context, 'postal_code', input.postalCode.trim() || null);
    const email = input.email?.trim().toLowerCase();
    if (!email || email === user.email) return null;
    moveAddress(db, user, email);
    return user.email;
  });
  if (!oldAddress) return;
  context.sendMail({
    to: oldAddress,
    subject: 'Your email address was changed',
    text: 'You now log in to Velmor Money with a different email address. If you didn’t make this change, contact support right away.',
  });
}
