import type { SsoTokens } from './SsoTokens';

export type TokenExpirationState = 'valid' | 'expired' | 'invalid' | 'none';

const LONGEST_MARGIN_MS = 60_000;

/**
 * Returns how long before its end a token counts as expired: a tenth of its lifetime, but at most a
 * minute. Otherwise, it could expire on its way to the service, which would end the session.
 */
const getMargin = ({ issuedAt, expiresAt }: SsoTokens): number =>
  issuedAt < expiresAt ? Math.min(LONGEST_MARGIN_MS, (expiresAt - issuedAt) / 10) : 0;

export function getTokenExpirationState(tokens: SsoTokens): Exclude<TokenExpirationState, 'none'> {
  const now = Date.now();
  if (!tokens.accessToken || !Number.isFinite(tokens.expiresAt)) return 'invalid';
  if (now < tokens.expiresAt - getMargin(tokens)) return 'valid';
  // The service decides how long tokens can be refreshed, because this phone's clock may be wrong.
  return tokens.refreshToken ? 'expired' : 'invalid';
}
