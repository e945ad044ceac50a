/** The tokens of one single sign-on. Times are milliseconds since the epoch. */
export interface SsoTokens {
  accessToken: string;
  idToken: string;
  refreshToken: string | null;
  /** When this access token was issued; its successors get times of their own. */
  issuedAt: number;
  expiresAt: number;
  /** When the first token of this sign-in was issued. */
  originalTokenIssuedAt: number;
}
