import type { SsoTokens } from './SsoTokens';

export type TokenExpirationState = 'valid' | 'expired' | 'invalid' | 'none';

const LONGEST_MARGIN_MS = 60_000;

/**
 * Returns how long before its expiration a token counts as expired, in ms. Without this margin, the
 * token could expire on its way to the service, which would refuse the request.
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
