export interface SignupEmailError {
  /**
   * The kind of error:
   * - `exists`: The email already has an account.
   * - `email`: The field does not contain a valid email.
   * - `other`: The service has reported another error.
   */
  type: 'exists' | 'email' | 'other';
  message: string;
}

/**
 * Returns the error of the email page, either from the service’s last response or from the field’s
 * own validation.
 */
export function getSignupEmailError(
  serviceMessage: string | null,
  fieldError: string | null,
): SignupEmailError | null {
  if (serviceMessage?.includes('already exists')) {
    return { type: 'exists', message: 'A user with this email already exists' };
  }
  if (fieldError) return { type: 'email', message: fieldError };
  return serviceMessage ? { type: 'other', message: serviceMessage } : null;
}
