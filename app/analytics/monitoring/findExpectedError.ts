/**
 * Errors that are part of normal use. They do not cause a crash report, but later reports list them
 * among the events before the crash.
 */
const EXPECTED_ERRORS = [
  'BrazeKit.ContentCards.Error.syncFailure',
  'BrazeKit.ContentCards.Error.disabled',
  'EXPERIAN_IDENTITY_TRY_AGAIN_ERROR',
  'VELMOR_CREDIT_SCORES_INVALID_KBA_ANSWERS',
];

/**
 * Returns the entry of `EXPECTED_ERRORS` that matches an error's code or the start of its message.
 */
export function findExpectedError(error: unknown): string | undefined {
  if (typeof error !== 'object' || error === null) return undefined;
  const { extensions, message } = error as { extensions?: { code?: unknown }; message?: unknown };
  return (
    EXPECTED_ERRORS.find((expected) => expected === extensions?.code) ??
    EXPECTED_ERRORS.find((expected) => typeof message === 'string' && message.startsWith(expected))
  );
}
