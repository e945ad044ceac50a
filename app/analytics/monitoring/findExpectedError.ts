/** Failures that are part of daily life: they leave a trace, but no report. */
const EXPECTED_ERRORS = [
  'BrazeKit.ContentCards.Error.syncFailure',
  'BrazeKit.ContentCards.Error.disabled',
  'EXPERIAN_IDENTITY_TRY_AGAIN_ERROR',
  'VELMOR_CREDIT_SCORES_INVALID_KBA_ANSWERS',
];

/** The entry of the list that an error matches, by its code or by how its message begins. */
export function findExpectedError(error: unknown): string | undefined {
  if (typeof error !== 'object' || error === null) return undefined;
  const { extensions, message } = error as { extensions?: { code?: unknown }; message?: unknown };
  return (
    EXPECTED_ERRORS.find((expected) => expected === extensions?.code) ??
    EXPECTED_ERRORS.find((expected) => typeof message === 'string' && message.startsWith(expected))
  );
}
