import { requestJson } from './requestJson';

/** Exchanges the token of a verified email for one that is valid for `scope`, such as `link`. */
export async function exchangeToken(token: string, scope: string): Promise<string> {
  const path = `auth/sso/token-exchange?scope=${encodeURIComponent(scope)}`;
  return (await requestJson<{ token: string }>(path, { token })).token;
}
