import type { SsoTokens } from './SsoTokens';

export type TokenExpirationState = 'valid' | 'expired' | 'invalid' | 'none';

const LONGEST_MARGIN_MS = 60_000;

/**
 * Returns how early a token counts as expired: by a tenth of its lifetime, but at most by a minute.
 * A token with less time left could expire before it reaches the service, which would end the
 * session.
 */
const getMargin = ({ issuedAt, expiresAt }: SsoTokens): number =>
  issuedAt < expiresAt ? Math.min(LONGEST_MARGIN_MS, (expiresAt - issuedAt) / 10) : 0;

export function getTokenExpirationState(tokens: SsoTokens): Exclude<TokenExpirationState, 'none'> {
  const now = Date.now();
  if (!tokens.accessToken || !Number.isFinite(tokens.expiresAt)) return 'invalid';
  if (now < tokens.expiresAt - getMargin(tokens)) return 'valid';
  // Tokens with the state "expired" can be refreshed, however old they are. The service decides
  // whether they are too old, because this phone's clock may be wrong.
  return tokens.refreshToken ? 'expired' : 'invalid';
}
