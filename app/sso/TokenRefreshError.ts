/**
 * Carries a `code` beside the message, "UNKNOWN" unless one is given.
 */
export class TokenRefreshError extends Error {
  override name = 'TokenRefreshError';
  readonly code: string;

  constructor(message: string, code = 'UNKNOWN') {
    super(message);
    this.code = code;
  }
}
