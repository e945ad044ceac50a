/**
 * Thrown if the single sign-on service refuses a request for tokens, or if a callback URL is
 * invalid. Another try would not help.
 */
export class TokenParseError extends Error {
  override name = 'TokenParseError';
  readonly error: string;
  readonly errorDescription: string;

  constructor(error: string, errorDescription: string) {
    super(`Token request refused: ${error}`);
    this.error = error;
    this.errorDescription = errorDescription;
  }
}
