/** The hosted pages ended with an error in place of a code. */
export class CallbackError extends Error {
  override name = 'CallbackError';
  constructor(
    code: string,
    readonly errorDescription: string,
  ) {
    super(`OAuth callback error code ${code}`);
  }
}
