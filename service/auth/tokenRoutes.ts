/*
 * Answers POST requests to `/sso/token`, which trade a sign-in code or a refresh token for new
 * tokens. The grant type picks the branch, and each supported grant does its work inside one
 * `inTransaction` call. A refusal is returned as a 400 answer rather than thrown.
 */
import { inTransaction } from '../inTransaction.ts';
import type { Answer, RestRequest, Route } from '../service.ts';
import { textField } from '../support/textField.ts';
import { exchangeSsoCode } from './ssoRequests.ts';
import { DEFAULT_TOKEN_LIFETIME_SECONDS, issueTokens, refreshTokens } from './ssoTokens.ts';
import { findVelmorAccount, type VelmorAccount } from './velmorAccounts.ts';

function refuse(error: string, description: string): Answer {
  return { status: 400, json: { error, error_description: description } };
}

function token({ service: { db, controls }, fields, caller }: RestRequest): Answer {
  // Leaves the account open, because `refreshTokens` gets this function itself and can call it
  // once it knows the account. Without an account, both user entries are null and the device still
  // counts.
  const lifetimeFor = (account: VelmorAccount | undefined) =>
    controls.setting('tokenLifetimeSeconds', {
      device: caller.device,
      users: [account?.email ?? null, account?.userId ?? null],
    }) ?? DEFAULT_TOKEN_LIFETIME_SECONDS;

  // Tokens must not stay in a cache, so successful answers carry `no-store`.
  const answer = (json: unknown): Answer => ({ json, headers: { 'cache-control': 'no-store' } });

  switch (textField(fields, 'grant_type')) {
    case 'authorization_code':
      return inTransaction(db, () => {
        const accountId = exchangeSsoCode(db, {
          code: textField(fields, 'code'),
          verifier: textField(fields, 'code_verifier'),
          redirectUri: textField(fields, 'redirect_uri'),
        });
        if (!accountId) return refuse('invalid_grant', 'The code is not valid');
        return answer(issueTokens(db, accountId, lifetimeFor(findVelmorAccount(db, accountId))));
      });
    case 'refresh_token':
      return inTransaction(db, () => {
        const tokens = refreshTokens(db, textField(fields, 'refresh_token'), lifetimeFor);
        return tokens ? answer(tokens) : refuse('invalid_grant', 'The refresh token is not valid');
      });
    default:
      return refuse('unsupported_grant_type', 'The grant type is not supported');
  }
}

const routes: Route[] = [{ method: 'POST', path: '/sso/token', handler: token }];

export default routes;
