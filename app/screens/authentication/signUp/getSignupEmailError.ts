export interface SignupEmailError {
  /** "exists": the e-mail has an account; "email": it is no address; "other": all else. */
  type: 'exists' | 'email' | 'other';
  message: string;
}

/** What the e-mail page says, from the service's last word and the field's own check. */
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
