/*
 * Lets an app sign users in through a Velmor account and connect that account to an app account. A
 * bearer or identity token proves the Velmor side, while an emailed code proves the app side. For
 * that proof, control runs from sendOtp to verifyEmail, which hands out a one-time token. A
 * `complete-profile` token must first go through updateProfile or exchangeToken, and the resulting
 * `join-accounts` token is spent in linkAccounts. The handlers keep no state between requests
 * except in the database. An answer without a status is sent as 200, so clients must read
 * `json.status`.
 */
import { mailAboutSharing } from '../domains/sharing/afterReset.ts';
import { textField } from '../support/textField.ts';
import { unauthorized } from './unauthorized.ts';
import { inTransaction } from '../inTransaction.ts';
import type { Answer, RestRequest, Route } from '../service.ts';
import { createEmailCode, DEFAULT_CODE_LIFETIME_SECONDS, spendEmailCode } from './emailCodes.ts';
import { TOO_MANY_GUESSES } from './guesses.ts';
import { createOneTimeToken, peekOneTimeToken, spendOneTimeToken } from './oneTimeTokens.ts';
import { isEmail, isName, profileProblem } from './profile.ts';
import { bearerToken, closeAllSessions, openSession } from './sessions.ts';
import { signInAnswer } from './signInAnswer.ts';
import { findAccountByAccessToken, findAccountByIdentityToken } from './ssoTokens.ts';
import { createUser, findUserByEmail, saveSignupAnswers } from './users.ts';
import {
  findVelmorAccountByEmail,
  findVelmorAccountOfUser,
  joinVelmorAccount,
} from './velmorAccounts.ts';

const EMAIL_TAKEN = 'A user with this email already exists';

function failure(status: number, message: string, code = 'error'): Answer {
  return { status, json: { status: code, message } };
}

function profileOf({ fields }: RestRequest) {
  return {
    email: textField(fields, 'email'),
    firstName: textField(fields, 'firstName'),
    lastName: textField(fields, 'lastName'),
  };
}

/**
 * This lookup also writes: a valid access token marks the older tokens of its sign-in as replaced.
 * An unknown or expired token gives undefined.
 */
function accountOf({ service: { db }, headers }: RestRequest) {
  return findAccountByAccessToken(db, bearerToken(headers));
}

/**
 * An existing app account is reported first, so `velmor-account` means that the address is free in
 * the app but already has a Velmor login.
 */
function checkSignupEmail(request: RestRequest): Answer {
  const { db } = request.service;
  const profile = profileOf(request);
  const problem = profileProblem(profile);
  if (problem) return { json: { status: 'validation-error', message: problem } };
  if (findUserByEmail(db, profile.email)) {
    return { json: { status: 'email-unavailable', message: EMAIL_TAKEN } };
  }
  return {
    json: { status: findVelmorAccountByEmail(db, profile.email) ? 'velmor-account' : 'ok' },
  };
}

function validateForm(request: RestRequest): Answer {
  const problem = profileProblem(profileOf(request));
  return { json: problem ? { status: 'validation-error', message: problem } : { status: 'ok' } };
}

/**
 * Returns how a user signs in with an email address. An unknown address gets `password`, so the
 * sign-in fails with the same error as for a wrong password.
 */
function loginEmail({ service: { db }, fields }: RestRequest): Answer {
  const email = textField(fields, 'email');
  if (!isEmail(email)) return failure(422, 'Email is invalid', 'validation-error');
  const user = findUserByEmail(db, email);
  const account = findVelmorAccountByEmail(db, email);
  // Both accounts must be unjoined. Sharing an address is not enough, because the Velmor account
  // may belong to another user, or this user may have joined a Velmor account with a different
  // address.
  if (user && account && !account.userId && !findVelmorAccountOfUser(db, user.id)) {
    return { json: { status: 'unlinked-velmor-account' } };
  }
  if (!user && account) return { json: { status: 'velmor-account' } };
  // A password takes precedence: a user who has one gets this answer even with a joined Velmor
  // account. The lines below therefore see only users without a password.
  if (!user || user.passwordDigest) return { json: { status: 'password' } };
  if (findVelmorAccountOfUser(db, user.id)) return { json: { status: 'velmor-account' } };
  return { json: { status: user.termsAcceptedAt ? 'no-velmor-account' : 'legacy-onboarding' } };
}

function startSession(request: RestRequest): Answer {
  const { service, headers } = request;
  const account = accountOf(request);
  if (!account) return unauthorized;
  // The token is good here, but its Velmor account has no app account yet. That is why this is not
  // a 401.
  if (!account.userId) return failure(404, 'There is no Velmor Money account for this login');
  const { userId } = account;
  return inTransaction(service.db, () => ({
    json: signInAnswer(service.db, userId, openSession(service.db, userId, 'sso', headers)),
  }));
}

/**
 * The email address and names come from the stored Velmor account that the signed identity token
 * points to. The request's fields supply only the signup answers.
 */
function createAppAccount({ service: { db }, headers, fields }: RestRequest): Answer {
  const idToken = headers['velmoraccountidtoken'];
  const account = typeof idToken === 'string' && findAccountByIdentityToken(db, idToken);
  if (!account) return unauthorized;
  // The app may repeat this request, because the first response can be lost. The user then already
  // exists, which is not an error.
  if (account.userId) return { json: { status: 'ok' } };
  // A Velmor login does not prove ownership of an app account that has the same address. Joining
  // those two takes the emailed code and linkAccounts.
  if (findUserByEmail(db, account.email)) return failure(409, EMAIL_TAKEN, 'email-unavailable');
  // If the user were stored without being joined, a repeated request would find the address taken
  // and get 409 instead of `ok`.
  return inTransaction(db, () => {
    const userId = createUser(db, {
      email: account.email,
      name: `${account.firstName} ${account.lastName}`.trim(),
      firstName: account.firstName,
      lastName: account.lastName,
      hasVelmorAccount: false,
      onboardedAt: null,
    });
    saveSignupAnswers(db, userId, fields);
    joinVelmorAccount(db, account.id, userId);
    return { json: { status: 'ok' } };
  });
}

function sendOtp({ service, fields, caller }: RestRequest): Answer {
  const email = textField(fields, 'email');
  if (!isEmail(email)) return failure(422, 'Email is invalid', 'validation-error');
  // Adds the address to the caller's users, so the lifetime setting can depend on it before
  // anybody has signed in. The default applies only to null or undefined, not to 0.
  const { code, token } = createEmailCode(service.db, {
    purpose: 'prove-email',
    email,
    lifetimeSeconds:
      service.controls.setting('codeLifetimeSeconds', {
        ...caller,
        users: [...caller.users, email],
      }) ?? DEFAULT_CODE_LIFETIME_SECONDS,
  });
  service.sendMail({
    to: email,
    subject: 'Verify your email',
    text: `Your code is ${code}. It expires in a few minutes.`,
    code,
  });
  return { json: { status: 'ok', token } };
}

function verifyEmail({ service: { db }, fields }: RestRequest): Answer {
  const proof = spendEmailCode(
    db,
    'prove-email',
    textField(fields, 'token'),
    textField(fields, 'code'),
  );
  // This string is truthy, so the check for a missing proof below would let it through.
  if (proof === 'too-many') return failure(429, TOO_MANY_GUESSES, 'too-many-attempts');
  if (!proof) return failure(412, 'The code you entered is not valid', 'invalid-code');
  const user = findUserByEmail(db, proof.email);
  if (!user) return failure(404, 'There is no Velmor Money account for this email');
  if (findVelmorAccountByEmail(db, proof.email)) {
    const token = createOneTimeToken(db, 'join-accounts', proof.email);
    return { json: { status: 'unlinked-sso-account', token } };
  }
  return {
    json: {
      status: 'profile-updates-required',
      token: createOneTimeToken(db, 'complete-profile', proof.email),
      config: {
        areNamesRequired: !user.firstName || !user.lastName,
        firstName: user.firstName,
        lastName: user.lastName,
      },
    },
  };
}

function updateProfile(request: RestRequest): Answer {
  const { db } = request.service;
  const { firstName, lastName } = profileOf(request);
  // Checked before the token is spent, so a mistyped name does not cost the user the token.
  if (!isName(firstName) || !isName(lastName)) {
    return failure(422, 'Name is invalid', 'validation-error');
  }
  return inTransaction(db, () => {
    const email = spendOneTimeToken(db, 'complete-profile', textField(request.fields, 'token'));
    if (!email) return unauthorized;
    db.prepare('UPDATE users SET first_name = ?, last_name = ?, name = ? WHERE email = ?').run(
      firstName,
      lastName,
      `${firstName} ${lastName}`,
      email,
    );
    return { json: { status: 'ok', token: createOneTimeToken(db, 'join-accounts', email) } };
  });
}

function exchangeToken({ service: { db }, fields, query }: RestRequest): Answer {
  if (query.get('scope') !== 'link') return failure(400, 'Unknown scope');
  return inTransaction(db, () => {
    const email = spendOneTimeToken(db, 'complete-profile', textField(fields, 'token'));
    if (!email) return unauthorized;
    return { json: { status: 'ok', token: createOneTimeToken(db, 'join-accounts', email) } };
  });
}

/**
 * Joins an app account to a Velmor account. `token` proves that the caller owns the app account,
 * and the bearer token proves the same for the Velmor account.
 */
function linkAccounts(request: RestRequest): Answer {
  const { db } = request.service;
  const account = accountOf(request);
  const token = textField(request.fields, 'token');
  // Only peeks, so that a request refused below leaves the token usable for another try.
  const email = peekOneTimeToken(db, 'join-accounts', token);
  const user = email && findUserByEmail(db, email);
  if (!account || !user) return unauthorized;
  const linked = findVelmorAccountOfUser(db, user.id);
  // An unjoined Velmor account counts as this user's own through `?? user.id`. For user `u7`, an
  // account joined to `u7` or to nobody passes, and one joined to `u8` gives 409. So does a user
  // who already has a different Velmor account. Repeating a finished join passes.
  if ((account.userId ?? user.id) !== user.id || (linked && linked.id !== account.id)) {
    return failure(409, 'This account is already in use', 'account-unavailable');
  }
  return inTransaction(db, () => {
    spendOneTimeToken(db, 'join-accounts', token);
    if (!linked) {
      // Another person may have created the app account with this user's email address. Ending all
      // sessions and replacing the password locks that person out. The email tells the user about a
      // partner whom that person may have invited.
      closeAllSessions(db, user.id);
      // From now on, the app login takes the password of the Velmor account.
      db.prepare('UPDATE users SET password_digest = ? WHERE id = ?').run(
        account.passwordDigest,
        user.id,
      );
      mailAboutSharing(request.service, user.email);
    }
    joinVelmorAccount(db, account.id, user.id);
    return { json: { status: 'linked-sso-account' } };
  });
}

function authStatus(request: RestRequest): Answer {
  const account = accountOf(request);
  if (!account) return unauthorized;
  return {
    json: {
      status: 'ok',
      vaidAvailable: account.userId === null,
      validUsername: isEmail(account.email),
    },
  };
}

/**
 * The keys are the last part of the URL, so renaming one changes the address that clients call.
 */
const posts: Record<string, Route['handler']> = {
  'check-signup-email': checkSignupEmail,
  'validate-form': validateForm,
  'login-email': loginEmail,
  'start-sso-session': startSession,
  'create-app-account': createAppAccount,
  'send-otp': sendOtp,
  'verify-email': verifyEmail,
  'update-profile': updateProfile,
  'token-exchange': exchangeToken,
  'link-app-vlr-accounts': linkAccounts,
};

const routes: Route[] = [
  ...Object.entries(posts).map(([name, handler]): Route => {
    return { method: 'POST', path: `/client-api/auth/sso/${name}`, handler };
  }),
  { method: 'GET', path: '/client-api/auth/sso/protected/auth-status', handler: authStatus },
];

export default routes;
