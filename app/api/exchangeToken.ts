import { requestJson } from './requestJson';

/** Trades the token of a verified e-mail for one that is good for the scope. */
export async function exchangeToken(token: string, scope: string): Promise<string> {
  const path = `auth/sso/token-exchange?scope=${encodeURIComponent(scope)}`;
  return (await requestJson<{ token: string }>(path, { token })).token;
}
