import { requestJson } from './requestJson';

export interface SignupEmailCheck {
  /** "validation-error", "email-unavailable", "velmor-account"; anything else is a new e-mail. */
  status: string;
  message?: string;
}

export const checkSignupSSOEmail = (person: {
  email: string;
  firstName: string;
  lastName: string;
}): Promise<SignupEmailCheck> => requestJson('auth/sso/check-signup-email', person);
