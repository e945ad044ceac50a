/*
 * Turns the exception of the name validator into a return value: null for a valid name, otherwise
 * the error itself.
 */
import { NameValidationError } from '~/utilities/names/NameValidationError';
import { validateVelmorName } from '~/utilities/names/validateVelmorName';

export function findNameProblem(name: string): Pick<NameValidationError, 'code' | 'match'> | null {
  try {
    validateVelmorName(name.trim());
    return null;
  } catch (error) {
    if (error instanceof NameValidationError) return error;
    // Other exceptions are not about the name, so they must not pass as a validation result.
    throw error;
  }
}
