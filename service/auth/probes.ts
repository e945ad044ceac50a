/*
 * Supplies sample requests for the sign-on endpoints, and prepares the data that they run against.
 * The codes and tokens are created when `posts` is called, so they match stored rows and have not
 * expired.
 */
import type { Probes } from '../domain.ts';
import { createEmailCode } from './emailCodes.ts';
import { createOneTimeToken } from './oneTimeTokens.ts';

/**
 * Passes the checks in `authorize`: 43 word characters have the shape of a challenge, although
 * this one is not a real digest.
 */
const SIGN_ON = new URLSearchParams({
  response_type: 'code',
  client_id: 'velmor-money-app',
  redirect_uri: 'http://localhost:4000/sso/callback',
  code_challenge: 'x'.repeat(43),
  code_challenge_method: 'S256',
  state: 'any',
});

const SSO = '/client-api/auth/sso';
const NAMES = { firstName: 'Ada', lastName: 'Lee' };

export default {
  /**
   * Removes one user's last name and Velmor account, because users who signed up long ago may have
   * neither.
   */
  prepare({ db }) {
    db.exec(`
      UPDATE users SET last_name = '' WHERE id = 'user_new';
      DELETE FROM velmor_accounts WHERE user_id = 'user_new'`);
  },
  // Yields five requests for each address. `createEmailCode` returns `code` and `token`, which
  // together form the whole request body.
  posts: ({ db }) =>
    ['new@example.com', 'nobody@example.com'].flatMap(
      (email): [string, Record<string, unknown>][] => [
        [`${SSO}/login-email`, { email }],
        [`${SSO}/check-signup-email`, { ...NAMES, email }],
        [`${SSO}/send-otp`, { email }],
        [
          `${SSO}/verify-email`,
          createEmailCode(db, { purpose: 'prove-email', email, lifetimeSeconds: 600 }),
        ],
        [
          `${SSO}/update-profile`,
          { ...NAMES, token: createOneTimeToken(db, 'complete-profile', email) },
        ],
      ],
    ),
  addresses: () => ({ [`/sso/authorize?${SIGN_ON}`]: {} }),
} satisfies Probes;
