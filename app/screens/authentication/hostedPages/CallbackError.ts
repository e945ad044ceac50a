/** An error that the web pages for signing in or signing up report to the app. */
export class CallbackError extends Error {
  override name = 'CallbackError';
  constructor(
    code: string,
    readonly errorDescription: string,
  ) {
    super(`OAuth callback error code ${code}`);
  }
}
