/** The tokens of one single sign-on. All times are in milliseconds since the epoch. */
export interface SsoTokens {
  accessToken: string;
  idToken: string;
  refreshToken: string | null;
  /** When this access token was issued, either by the sign-in or by the last refresh. */
  issuedAt: number;
  expiresAt: number;
  /** When the first token of this sign-in was issued. A refresh does not change this time. */
  originalTokenIssuedAt: number;
}
