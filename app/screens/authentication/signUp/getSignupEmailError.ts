export interface SignupEmailError {
  /**
   * `exists` means that the email already has an account, `email` that it is not valid, and `other`
   * is any other error.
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
