export type NameValidationCode =
  'MISSING_NAME' | 'INVALID_CHARACTERS' | 'DOUBLE_NAME' | 'NAME_TOO_SHORT' | 'NAME_TOO_LONG';

export class NameValidationError extends Error {
  override readonly name = 'NameValidationError';

  constructor(
    message: string,
    readonly code: NameValidationCode,
    /** The text that is not allowed. */
    readonly match: string | null = null,
  ) {
    super(message);
  }
}
