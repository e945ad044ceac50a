import { NameValidationError, type NameValidationCode } from './NameValidationError';

const INVALID = 'Name contains invalid characters';
const ADJACENT_QUOTES = "Name contains adjacent quote characters (’' or ’') which is not allowed";

/**
 * Patterns that a name must not match, in the order of the checks. The parentheses in each pattern
 * capture the text that is not allowed.
 */
const FORBIDDEN: [RegExp, NameValidationCode, string][] = [
  [/([^A-Za-z \-.'’`])/u, 'INVALID_CHARACTERS', INVALID],
  [/ (and) /, 'DOUBLE_NAME', INVALID],
  [/ (or) /, 'DOUBLE_NAME', INVALID],
  [/([.'`-]{2,})/, 'INVALID_CHARACTERS', INVALID],
  [/('’|’')/, 'INVALID_CHARACTERS', ADJACENT_QUOTES],
];

/** Throws if a first or last name can't be used. The caller must remove spaces around the name. */
export function validateVelmorName(name: string | null | undefined): void {
  if (!name) throw new NameValidationError('Name is required', 'MISSING_NAME');
  for (const [pattern, code, message] of FORBIDDEN) {
    const match = pattern.exec(code === 'DOUBLE_NAME' ? name.toLowerCase() : name);
    if (match) throw new NameValidationError(message, code, match[1]);
  }
  if (name.length >= 2 && name.length <= 50) return;
  throw new NameValidationError(
    'Name must be between 2 and 50 characters',
    name.length < 2 ? 'NAME_TOO_SHORT' : 'NAME_TOO_LONG',
  );
}
