export type NameValidationCode =
  'MISSING_NAME' | 'INVALID_CHARACTERS' | 'DOUBLE_NAME' | 'NAME_TOO_SHORT' | 'NAME_TOO_LONG';

export class NameValidationError extends Error {
  override readonly name = 'NameValidationError';

  constructor(
    message: string,
    readonly code: NameValidationCode,
    /**
     * The part of the name that is not allowed. Null if the name is missing, too short or too long.
     */
    readonly match: string | null = null,
  ) {
    super(message);
  }
}
