/*
 * Serves the web pages where a person signs in to an app with a Velmor account, signs up for one
 * or chooses a new password. `authorize` stores the app's request and sends the browser on with
 * its id. `withAttempt` looks that request up again for the sign-in, sign-up, verify and
 * forgot-password handlers, because the pages carry the id in their links and hidden fields. A
 * correct password, or a correct emailed code after a sign-up, leads to `finishSsoRequest`, whose
 * result becomes the redirect address. The two reset handlers stand apart: they depend on an
 * emailed token and need no stored request.
 */
import { askAboutSharing } from '../domains/sharing/afterReset.ts';
import { inTransaction } from '../inTransaction.ts';
import { hostedPage, type Field, type HostedPage } from '../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../service.ts';
import { textField } from '../support/textField.ts';
import { createEmailCode, DEFAULT_CODE_LIFETIME_SECONDS, spendEmailCode } from './emailCodes.ts';
import { countWrongGuess, mayGuess, TOO_MANY_GUESSES } from './guesses.ts';
import { peekOneTimeToken } from './oneTimeTokens.ts';
import { resetPassword, sendPasswordReset } from './passwordReset.ts';
import { digestPassword, passwordMatches } from './passwords.ts';
import { isEmail, passwordField, passwordProblem, profileProblem } from './profile.ts';
import {
  createSsoRequest,
  findSsoRequest,
  finishSsoRequest,
  isAllowedRedirect,
  type SsoRequest,
} from './ssoRequests.ts';
import { createVelmorAccount, findVelmorAccountByEmail } from './velmorAccounts.ts';

/**
 * Status 303 makes the browser fetch the location with GET, even after a POST, so a submitted
 * password or code is not sent again. `no-store` keeps the location, which can carry the app's
 * `state`, out of caches.
 */
const redirect = (location: string): Answer => ({
  status: 303,
  headers: { location, 'cache-control': 'no-store' },
});

function authorize(request: RestRequest): Answer {
  const get = (name: string) => request.query.get(name) ?? '';
  const redirectUri = get('redirect_uri');
  // This check must come before any redirect. Until the address is known to be allowed, an error
  // may only appear as a page here, because a redirect would send the browser wherever the link
  // says.
  if (get('client_id') !== 'velmor-money-app' || !isAllowedRedirect(redirectUri, request)) {
    return hostedPage({
      status: 400,
      title: 'This link doesn’t work',
      text: 'Go back to the app and try again.',
    });
  }
  const state = get('state');
  // An S256 challenge is a SHA-256 digest in unpadded base64url: 256 bits at 6 bits per character
  // need 43 characters. Other lengths or characters can't be such a digest.
  const isComplete =
    get('response_type') === 'code' &&
    get('code_challenge_method') === 'S256' &&
    /^[\w-]{43}$/.test(get('code_challenge')) &&
    state !== '';
  if (!isComplete) {
    // From here on, errors go back to the app. `URLSearchParams` escapes `state`, so an `&` inside
    // it can't add another parameter.
    return redirect(
      `${redirectUri}?${new URLSearchParams({ error: 'invalid_request', error_description: 'Incomplete-request', state })}`,
    );
  }
  // Parameters that are missing arrive as empty strings, not null, and `signUpPage` relies on that
  // when it tests the names. `isDark` is stored as 1 or 0 because `node:sqlite` does not bind
  // booleans.
  const id = createSsoRequest(request.service.db, {
    redirectUri,
    codeChallenge: get('code_challenge'),
    state,
    email: get('login_hint'),
    firstName: get('ext-firstName'),
    lastName: get('ext-lastName'),
    isDark: get('ext-darkModeEnabled') === 'true' ? 1 : 0,
  });
  return redirect(`/sso/${get('screen_hint') === 'signup' ? 'sign-up' : 'sign-in'}?request=${id}`);
}

/**
 * The stored request together with its id, which the pages need for their links and hidden fields.
 */
type Attempt = SsoRequest & { id: string };

/**
 * Creates the handler for a sign-in page. If the sign-in has ended or its redirect address is not
 * allowed, the handler shows an error page.
 */
function withAttempt(page: (request: RestRequest, attempt: Attempt) => Answer): Route['handler'] {
  return (request) => {
    // Links and redirects carry the id in the query, and submitted forms carry it in a hidden
    // field. If both are present, the query wins.
    const id = request.query.get('request') ?? textField(request.fields, 'request');
    const attempt = findSsoRequest(request.service.db, id);
    if (attempt && isAllowedRedirect(attempt.redirectUri, request)) {
      return page(request, { ...attempt, id });
    }
    return hostedPage({
      status: 410,
      title: 'This page has expired',
      text: 'Go back to the app and try again.',
    });
  };
}

const emailField = (value: string): Field => ({
  name: 'email',
  label: 'Email Address',
  type: 'email',
  value,
  autocomplete: 'username',
});

const newPasswordField: Field = {
  name: 'password',
  label: 'Password',
  type: 'password',
  autocomplete: 'new-password',
};

function attemptPage(attempt: Attempt, page: HostedPage): Answer {
  return hostedPage({ ...page, isDark: attempt.isDark === 1 });
}

/**
 * Any error turns the status into 401, also when `verify` sends somebody here because the account
 * already exists. `signIn` replaces it with 429 when there were too many guesses.
 */
function signInPage(attempt: Attempt, email: string, error: string | null = null): Answer {
  return attemptPage(attempt, {
    title: 'Log in',
    text: 'Use your Velmor account.',
    error,
    status: error ? 401 : 200,
    form: {
      action: '/sso/sign-in',
      hidden: { request: attempt.id },
      fields: [
        emailField(email),
        {
          name: 'password',
          label: 'Password',
          type: 'password',
          autocomplete: 'current-password',
        },
      ],
      button: 'Log in',
    },
    links: [
      { href: `/sso/forgot-password?request=${attempt.id}`, text: 'Forgot password?' },
      { href: `/sso/sign-up?request=${attempt.id}`, text: 'Create a Velmor account' },
    ],
  });
}

function signIn({ service: { db }, fields }: RestRequest, attempt: Attempt): Answer {
  const email = textField(fields, 'email');
  // Comes before the slow password hash, and refuses even the correct password while the limit is
  // reached. For example, ten quick wrong guesses put `full_at` 600 seconds after the first one.
  // Only 540 may remain, so the next guess has to wait until 60 seconds after the first.
  if (!mayGuess(db, 'password', email)) {
    return { ...signInPage(attempt, email, TOO_MANY_GUESSES), status: 429 };
  }
  const account = findVelmorAccountByEmail(db, email);
  // Don't return early when there is no account. An unknown address must go through the same
  // hashing, the same count and the same message as a wrong password.
  const isRight = passwordMatches(passwordField(fields), account?.passwordDigest ?? null);
  if (!isRight || !account) {
    countWrongGuess(db, 'password', email);
    return signInPage(attempt, email, 'Invalid email or password');
  }
  return inTransaction(db, () => redirect(finishSsoRequest(db, attempt.id, attempt, account.id)));
}

interface SignUp {
  email: string;
  firstName: string;
  lastName: string;
}

function signUpPage(attempt: Attempt, values: SignUp, error: string | null = null): Answer {
  const { firstName, lastName } = attempt;
  // The names are left out of the form only if the app sent both; they then travel as hidden
  // fields. With "Ada" and an empty last name, both fields appear, and the first is prefilled with
  // "Ada".
  const areNamesKnown = firstName !== '' && lastName !== '';
  const names: Field[] = [
    {
      name: 'firstName',
      label: 'First Name',
      type: 'text',
      value: values.firstName,
      autocomplete: 'given-name',
    },
    {
      name: 'lastName',
      label: 'Last Name',
      type: 'text',
      value: values.lastName,
      autocomplete: 'family-name',
    },
  ];
  return attemptPage(attempt, {
    title: 'Create your Velmor account',
    text: 'One login for all Velmor products.',
    error,
    status: error ? 422 : 200,
    form: {
      action: '/sso/sign-up',
      hidden: { request: attempt.id, ...(areNamesKnown && { firstName, lastName }) },
      fields: [...(areNamesKnown ? [] : names), emailField(values.email), newPasswordField],
      button: 'Continue',
    },
    links: [{ href: `/sso/sign-in?request=${attempt.id}`, text: 'Log in instead' }],
  });
}

/**
 * The token goes into the page and the code only into the email. After a wrong code, the page
 * returns with the same token, so all tries count against the same stored code.
 */
function codePage(attempt: Attempt, token: string, error: string | null = null): Answer {
  return attemptPage(attempt, {
    title: 'Check your email',
    text: 'Enter the 6-digit code that we sent you.',
    error,
    status: error ? 412 : 200,
    form: {
      action: '/sso/verify',
      hidden: { request: attempt.id, token },
      fields: [
        { name: 'code', label: 'Code', type: 'text', autocomplete: 'one-time-code', isCode: true },
      ],
      button: 'Continue',
    },
    links: [{ href: `/sso/sign-up?request=${attempt.id}`, text: 'Start again' }],
  });
}

/**
 * Creates no account yet. The details wait in the payload of the emailed code until `verify`
 * receives that code.
 */
function signUp({ service, fields, caller }: RestRequest, attempt: Attempt): Answer {
  const values = {
    email: textField(fields, 'email'),
    firstName: textField(fields, 'firstName'),
    lastName: textField(fields, 'lastName'),
  };
  const password = passwordField(fields);
  // Shows one problem at a time: the password is checked only when the email address and names are
  // valid.
  const problem = profileProblem(values) ?? passwordProblem(password);
  if (problem) return signUpPage(attempt, values, problem);
  if (findVelmorAccountByEmail(service.db, values.email)) {
    return signUpPage(attempt, values, 'A Velmor account with this email already exists');
  }
  // The password is hashed before it enters the payload, because the payload is stored as readable
  // JSON.
  const { code, token } = createEmailCode(service.db, {
    purpose: 'create-velmor-account',
    email: values.email,
    payload: { ...values, passwordDigest: digestPassword(password) },
    lifetimeSeconds:
      service.controls.setting('codeLifetimeSeconds', { ...caller, users: [values.email] }) ??
      DEFAULT_CODE_LIFETIME_SECONDS,
  });
  service.sendMail({
    to: values.email,
    subject: 'Verify your email',
    text: `Your code is ${code}. It expires in a few minutes.`,
    code,
  });
  return codePage(attempt, token);
}

function verify({ service: { db }, fields }: RestRequest, attempt: Attempt): Answer {
  const token = textField(fields, 'token');
  // Removes spaces, so "123 456" counts as "123456". The code stays a string throughout, which
  // preserves leading zeros as in "000042".
  const proof = spendEmailCode(
    db,
    'create-velmor-account',
    token,
    textField(fields, 'code').replace(/\s/g, ''),
  );
  // Must come before the next check: 'too-many' is a truthy string and would otherwise pass for a
  // proof.
  if (proof === 'too-many') return { ...codePage(attempt, token, TOO_MANY_GUESSES), status: 429 };
  // The result is null for a wrong, expired, used or exhausted code alike, so the message does not
  // say which.
  if (!proof) return codePage(attempt, token, 'The code you entered is not valid');
  // The cast relies on the purpose: `spendEmailCode` returns only payloads stored under the same
  // purpose, and `signUp` stores this shape.
  const values = proof.payload as SignUp & { passwordDigest: string };
  return inTransaction(db, () => {
    // Repeats the check from `signUp`, because the account may have been created since. If someone
    // signs up twice with one address, both codes can be valid, and the second one to arrive must
    // not create another account.
    if (findVelmorAccountByEmail(db, proof.email)) {
      return signInPage(attempt, proof.email, 'A Velmor account with this email already exists');
    }
    const accountId = createVelmorAccount(db, values);
    return redirect(finishSsoRequest(db, attempt.id, attempt, accountId));
  });
}

function forgotPasswordPage(attempt: Attempt, email: string, error: string | null = null): Answer {
  return attemptPage(attempt, {
    title: 'Forgot password',
    text: 'We’ll send you a link to choose a new one.',
    error,
    status: error ? 422 : 200,
    form: {
      action: '/sso/forgot-password',
      hidden: { request: attempt.id },
      fields: [emailField(email)],
      button: 'Send link',
    },
    links: [{ href: `/sso/sign-in?request=${attempt.id}`, text: 'Back to log in' }],
  });
}

function forgotPassword({ service, fields }: RestRequest, attempt: Attempt): Answer {
  const email = textField(fields, 'email');
  if (!isEmail(email)) return forgotPasswordPage(attempt, email, 'Email is invalid');
  // The answer below is the same whether or not an email was sent, so the page does not reveal who
  // has an account.
  sendPasswordReset(service, email);
  return attemptPage(attempt, {
    title: 'Check your email',
    text: 'If there is an account for this address, a link is on its way.',
    links: [{ href: `/sso/sign-in?request=${attempt.id}`, text: 'Back to log in' }],
  });
}

function resetPasswordPage(token: string, error: string | null = null): Answer {
  return hostedPage({
    title: 'Choose a new password',
    error,
    status: error ? 422 : 200,
    form: {
      action: '/sso/reset-password',
      hidden: { token },
      fields: [{ ...newPasswordField, label: 'New Password' }],
      button: 'Save password',
    },
  });
}

const usedLink = () =>
  hostedPage({
    status: 410,
    title: 'This link has expired',
    text: 'Ask for a new one in the app, under “Forgot password”.',
  });

function showReset({ service: { db }, query }: RestRequest): Answer {
  const token = query.get('token') ?? '';
  // Only peeks at the token, so opening or reloading the page does not use up the link. `reset`
  // spends it.
  return peekOneTimeToken(db, 'reset-password', token) ? resetPasswordPage(token) : usedLink();
}

function reset({ service, fields }: RestRequest): Answer {
  const token = textField(fields, 'token');
  const password = passwordField(fields);
  const problem = passwordProblem(password);
  // Must come before `resetPassword`, which spends the token. A password that is too short
  // therefore leaves the link usable for another try.
  if (problem) return resetPasswordPage(token, problem);
  const email = resetPassword(service.db, token, password);
  // The link can still expire or be used elsewhere between opening the form and submitting it.
  if (!email) return usedLink();
  return hostedPage({
    title: 'Your password has been changed',
    text: 'Go back to the app and log in with the new one.',
    ...askAboutSharing(service, email),
  });
}

/**
 * The GET pages start with what the app sent. `signUpPage` receives the attempt twice: once as the
 * request and once as the initial field values. `/sso/verify` has no GET route, because its page
 * needs the token that `signUp` creates.
 */
const routes: Route[] = [
  { method: 'GET', path: '/sso/authorize', handler: authorize },
  {
    method: 'GET',
    path: '/sso/sign-in',
    handler: withAttempt((_, attempt) => signInPage(attempt, attempt.email)),
  },
  { method: 'POST', path: '/sso/sign-in', handler: withAttempt(signIn) },
  {
    method: 'GET',
    path: '/sso/sign-up',
    handler: withAttempt((_, attempt) => signUpPage(attempt, attempt)),
  },
  { method: 'POST', path: '/sso/sign-up', handler: withAttempt(signUp) },
  { method: 'POST', path: '/sso/verify', handler: withAttempt(verify) },
  {
    method: 'GET',
    path: '/sso/forgot-password',
    handler: withAttempt((_, attempt) => forgotPasswordPage(attempt, attempt.email)),
  },
  { method: 'POST', path: '/sso/forgot-password', handler: withAttempt(forgotPassword) },
  { method: 'GET', path: '/sso/reset-password', handler: showReset },
  { method: 'POST', path: '/sso/reset-password', handler: reset },
  {
    // A sign-in in the app's web view ends on this page, because the app reads the sign-in code
    // from the page's address.
    method: 'GET',
    path: '/sso/callback',
    handler: () => hostedPage({ title: 'One moment…' }),
  },
];

export default routes;
