/** The web pages for signing in ended with an error instead of a code. */
export class CallbackError extends Error {
  override name = 'CallbackError';
  constructor(
    code: string,
    readonly errorDescription: string,
  ) {
    super(`OAuth callback error code ${code}`);
  }
}
