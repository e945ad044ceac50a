/** The single-sign-on service answered, but gave no tokens: asking again is of no use. */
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
