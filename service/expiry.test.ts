/*
 * Checks how long links, codes, tokens and upload forms stay valid. `EXPIRING` pairs each lifetime
 * with a function that creates one item and returns its check, and the loop turns each entry into
 * a test just before and just after the end. The tests share one service, user and database, which
 * are set up first. A mocked clock takes the place of waiting.
 */
import assert from 'node:assert/strict';
import { createHash, randomUUID } from 'node:crypto';
import { test } from 'node:test';
import {
  createEmailCode,
  DEFAULT_CODE_LIFETIME_SECONDS,
  spendEmailCode,
} from './auth/emailCodes.ts';
import { createOneTimeToken, peekOneTimeToken } from './auth/oneTimeTokens.ts';
import {
  createSsoRequest,
  exchangeSsoCode,
  findSsoRequest,
  finishSsoRequest,
  type SsoRequest,
} from './auth/ssoRequests.ts';
import {
  findAccountByAccessToken,
  findAccountByIdentityToken,
  issueTokens,
} from './auth/ssoTokens.ts';
import { createUser } from './auth/users.ts';
import { contextFor } from './context.ts';
import { readConsentToken, sealConsentToken } from './domains/linking/consentTokens.ts';
import { readPublicToken, sealPublicToken } from './domains/linking/linkTokens.ts';
import { findEnergyLink, mailEnergyLink } from './domains/offers/energy.ts';
import type { Mail } from './service.ts';
import { TestControls } from './testControls.ts';
import { startTestService } from './testing.ts';

const { database: db, url, post, call } = await startTestService();
const surroundings = { db, address: url, controls: new TestControls() };
const user = { email: 'ada@example.com', name: 'Ada Byron', password: 'engine-1843' };
/**
 * The order matters: the user must exist before the login, and the login supplies the session that
 * the upload form's request sends.
 */
const { id: userId } = (await post('/test/users', user)).json;
const { session } = (await post('/client-api/login', user)).json;
const headers = { 'x-carvolin-session': session as string };
const accountId = db.prepare('SELECT id FROM velmor_accounts').get()!['id'] as string;

/**
 * The challenge is the SHA-256 hash of "the verifier", which the code exchange must later present
 * in plain form, as PKCE requires.
 */
const sso: SsoRequest = {
  redirectUri: `${url}/sso/callback`,
  codeChallenge: createHash('sha256').update('the verifier').digest('base64url'),
  state: 'any',
  email: '',
  firstName: '',
  lastName: '',
  isDark: 0,
};

/**
 * In milliseconds, the unit in which the mocked clock advances.
 */
const MINUTE = 60_000;

/**
 * Links, codes and tokens with their lifetimes in ms. Each function creates one, and returns a
 * function that checks whether it is still valid.
 */
const EXPIRING: Record<string, [lifetime: number, make: () => () => unknown]> = {
  'an unfinished single sign-on': [
    60 * MINUTE,
    () => {
      const id = createSsoRequest(db, sso);
      return () => findSsoRequest(db, id);
    },
  ],
  'the code of a single sign-on': [
    MINUTE,
    () => {
      // The code comes back only as a parameter of the redirect address, so it is read from there
      // as an app would do.
      const address = finishSsoRequest(db, createSsoRequest(db, sso), sso, accountId);
      const code = new URL(address).searchParams.get('code')!;
      const { redirectUri } = sso;
      return () => exchangeSsoCode(db, { code, verifier: 'the verifier', redirectUri });
    },
  ],
  'an access token': [
    60 * MINUTE,
    () => {
      // This lifetime is in seconds: 3600 equals the 60 minutes above.
      const tokens = issueTokens(db, accountId, 3600);
      return () => findAccountByAccessToken(db, tokens.access_token);
    },
  ],
  'an identity token': [
    60 * MINUTE,
    () => {
      const tokens = issueTokens(db, accountId, 3600);
      return () => findAccountByIdentityToken(db, tokens.id_token);
    },
  ],
  'an emailed link': [
    60 * MINUTE,
    () => {
      const token = createOneTimeToken(db, 'reset-password', user.email);
      return () => peekOneTimeToken(db, 'reset-password', token);
    },
  ],
  'an emailed code': [
    10 * MINUTE,
    () => {
      // The expected 10 minutes are written out above instead of derived from this constant, so a
      // change to the constant makes the test fail.
      const lifetimeSeconds = DEFAULT_CODE_LIFETIME_SECONDS;
      const options = { purpose: 'prove-email', email: user.email, lifetimeSeconds } as const;
      const { code, token } = createEmailCode(db, options);
      return () => spendEmailCode(db, 'prove-email', token, code);
    },
  ],
  'an emailed link to the energy partner': [
    60 * MINUTE,
    () => {
      const sent: Mail[] = [];
      // Creates a user for each link, because a second link to the same user would replace the
      // first.
      const id = createUser(db, { email: `${randomUUID()}@example.com`, name: 'Ada Byron' });
      // Catches the mail in `sent` instead of delivering it, because the token is found only in
      // the mailed link.
      mailEnergyLink(contextFor({ ...surroundings, sendMail: (mail) => sent.push(mail) }, id));
      const token = new URL(sent[0]!.link!).searchParams.get('token')!;
      // `Date.now()` must be read inside the check. Read earlier, it would give the time of
      // creation, and the link would never seem to expire.
      return () => findEnergyLink(db, token, Date.now());
    },
  ],
  'the link to a bank’s sign-in page': [
    24 * 60 * MINUTE,
    () => {
      const consent = { userId, personId: userId, institutionId: 'any', isRepair: false };
      const token = sealConsentToken(db, { ...consent, appOrigin: null });
      return () => readConsentToken(db, token);
    },
  ],
  'the token for a bank to link': [
    30 * MINUTE,
    () => {
      const token = sealPublicToken(db, { userId, institutionId: 'any', masterAccountId: null });
      return () => readPublicToken(db, token);
    },
  ],
};

for (const [name, [lifetime, make]] of Object.entries(EXPIRING)) {
  test(`${name} expires at the end of its lifetime, and not before`, ({ mock }) => {
    // Mocks only `Date`, so real timers keep running. Starting at the present time keeps the clock
    // in step with the rows that the setup has stored.
    mock.timers.enable({ apis: ['Date'], now: Date.now() });
    // Two items of the same age, one for each check. If a check uses up its code, the second check
    // still fails only because of the time.
    const [first, second] = [make(), make()];
    // One second before the end. The next tick leads to one second after it: for a lifetime of one
    // minute, the checks run at 59 and 61 seconds.
    mock.timers.tick(lifetime - 1000);
    assert.ok(first());
    mock.timers.tick(2000);
    assert.ok(!second());
  });
}

test('an upload form expires after ten minutes', async ({ mock }) => {
  mock.timers.enable({ apis: ['Date'], now: Date.now() });
  // Requests a signed form, lets the given minutes pass, then uploads a file with it and returns
  // the status.
  const send = async (minutes: number) => {
    const path = '/client-api/api/sign-s3?prefix=applecard&filename=1-2.csv';
    const { url, fields } = (await call(path, { headers })).json;
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value as string);
    // The file comes after the signed fields, the order that a form upload to S3 needs.
    body.append('file', new Blob(['date,amount']), 'sheet.csv');
    mock.timers.tick(minutes * MINUTE);
    return (await call(url, { method: 'POST', body })).status;
  };
  // The clock is not set back between the calls, but each form is requested after the previous
  // wait. So their ages at upload are 9 and 11 minutes, not 9 and 20.
  assert.deepEqual([await send(9), await send(11)], [204, 403]);
});

test('an emailed code always has six digits, even if it begins with 0', () => {
  const options = { purpose: 'prove-email', email: user.email, lifetimeSeconds: 60 } as const;
  // Repeats because only some codes begin with 0. If the digits are evenly spread, that is one in
  // ten, and 100 codes without one have a chance of about 0.003%.
  for (let count = 0; count < 100; count += 1) {
    assert.match(createEmailCode(db, options).code, /^\d{6}$/);
  }
});
