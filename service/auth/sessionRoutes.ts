/*
 * Answers the app's password sign-in, sign-up, sign-out, password-reset and known-accounts
 * requests. Problems with the input come back as `errors` keyed by field name, so the app can show
 * a message beside that field. Signing in and signing up both end with `openSession`, whose secret
 * `signInAnswer` then puts in the response. The exported table connects the handlers to their
 * methods and paths.
 */
import { catchUp } from '../catchUp.ts';
import { contextFor } from '../context.ts';
import { inTransaction } from '../inTransaction.ts';
import type { Answer, RestRequest, Route } from '../service.ts';
import { textField } from '../support/textField.ts';
import { countWrongGuess, mayGuess, TOO_MANY_GUESSES } from './guesses.ts';
import { sendPasswordReset } from './passwordReset.ts';
import { passwordMatches } from './passwords.ts';
import { isEmail, isName, passwordField, passwordProblem } from './profile.ts';
import { closeSession, deviceUid, openSession } from './sessions.ts';
import { signInAnswer } from './signInAnswer.ts';
import { createUser, findUserByEmail, saveSignupAnswers } from './users.ts';

function login({ service, fields, headers }: RestRequest): Answer {
  const { db } = service;
  const email = textField(fields, 'email');
  // The limit is checked before the password, so once it is reached even the right password gets
  // 429. Wrong guesses are counted under the typed address, whether or not an account uses it.
  if (!mayGuess(db, 'password', email)) {
    return { status: 429, json: { errors: { email: TOO_MANY_GUESSES } } };
  }
  const user = findUserByEmail(db, email);
  // The response is the same for an unknown email and a wrong password, so nobody learns who has an
  // account.
  if (!passwordMatches(passwordField(fields), user?.passwordDigest ?? null) || !user) {
    countWrongGuess(db, 'password', email);
    return { status: 401, json: { errors: { email: 'Invalid email or password' } } };
  }
  const session = openSession(db, user.id, 'password', headers);
  catchUp(contextFor(service, user.id));
  return { json: signInAnswer(db, user.id, session) };
}

/**
 * A check that passes yields `false` or an empty value, and spreading that adds no key, so valid
 * input gives an empty object. The name is checked word by word: `Ada King` is tested as `Ada` and
 * `King`.
 */
function registrationErrors(fields: Record<string, unknown>): Record<string, string> {
  const name = textField(fields, 'name');
  const email = textField(fields, 'email');
  const password = passwordProblem(passwordField(fields));
  return {
    ...(!name.split(/\s+/).every(isName) && { name: 'Name is invalid' }),
    ...(!isEmail(email) && { email: 'Email is invalid' }),
    ...(textField(fields, 'confirmEmail').toLowerCase() !== email.toLowerCase() && {
      confirmEmail: 'Email addresses do not match',
    }),
    ...(password && { password }),
  };
}

function register({ service: { db }, fields, headers }: RestRequest): Answer {
  const errors = registrationErrors(fields);
  const email = textField(fields, 'email');
  if (Object.keys(errors).length > 0) return { status: 422, json: { errors } };
  if (findUserByEmail(db, email)) {
    return { status: 409, json: { errors: { email: 'A user with this email already exists' } } };
  }
  // The user must be created first, because the answers and the session refer to its id, and
  // `signInAnswer` throws if it finds no such user.
  return inTransaction(db, () => {
    const userId = createUser(db, {
      email,
      name: textField(fields, 'name'),
      password: passwordField(fields),
      hasVelmorAccount: false,
      onboardedAt: null,
    });
    saveSignupAnswers(db, userId, fields);
    return { json: signInAnswer(db, userId, openSession(db, userId, 'password', headers)) };
  });
}

/**
 * Answers `ok` even if no session matches. Signing out may delete both a session and tokens, hence
 * the transaction.
 */
function logout({ service: { db }, headers }: RestRequest): Answer {
  inTransaction(db, () => closeSession(db, headers));
  return { json: { status: 'ok' } };
}

function forgotPassword({ service, fields }: RestRequest): Answer {
  const email = textField(fields, 'email');
  if (!isEmail(email)) return { status: 422, json: { errors: { email: 'Email is invalid' } } };
  sendPasswordReset(service, email);
  return { json: { status: 'ok' } };
}

/**
 * Needs no session, just the device header. If `deviceUid` returns null, the comparison with NULL
 * matches no row and the list is empty.
 */
function existingAccounts({ service: { db }, headers }: RestRequest): Answer {
  const rows = db
    .prepare(
      `SELECT users.email FROM device_accounts JOIN users ON users.id = user_id
       WHERE device_uid = ? ORDER BY device_accounts.created_at DESC`,
    )
    .all(deviceUid(headers));
  return { json: { emails: rows.map((row) => row['email']) } };
}

const routes: Route[] = [
  { method: 'POST', path: '/client-api/login', handler: login },
  { method: 'POST', path: '/client-api/register', handler: register },
  { method: 'POST', path: '/client-api/logout', handler: logout },
  { method: 'POST', path: '/client-api/forgot-password', handler: forgotPassword },
  { method: 'GET', path: '/client-api/api/existing-accounts', handler: existingAccounts },
];

export default routes;
