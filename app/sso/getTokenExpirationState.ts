import type { SsoTokens } from './SsoTokens';

export type TokenExpirationState = 'valid' | 'expired' | 'invalid' | 'none';

const LONGEST_MARGIN_MS = 60_000;

/**
 * A token that runs out on its way to the service would end the session, so it counts as expired a
 * little earlier: by a tenth of its life, at most a minute.
 */
const getMargin = ({ issuedAt, expiresAt }: SsoTokens): number =>
  issuedAt < expiresAt ? Math.min(LONGEST_MARGIN_MS, (expiresAt - issuedAt) / 10) : 0;

export function getTokenExpirationState(tokens: SsoTokens): Exclude<TokenExpirationState, 'none'> {
  const now = Date.now();
  if (!tokens.accessToken || !Number.isFinite(tokens.expiresAt)) return 'invalid';
  if (now < tokens.expiresAt - getMargin(tokens)) return 'valid';
  // For how long it may be refreshed is for the service to say: this phone's clock may be wrong.
  return tokens.refreshToken ? 'expired' : 'invalid';
}
