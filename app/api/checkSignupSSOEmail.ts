import { requestJson } from './requestJson';

export interface SignupEmailCheck {
  /**
   * "validation-error", "email-unavailable" or "velmor-account". Any other status means that the
   * email is new.
   */
  status: string;
  message?: string;
}

export const checkSignupSSOEmail = (person: {
  email: string;
  firstName: string;
  lastName: string;
}): Promise<SignupEmailCheck> => requestJson('auth/sso/check-signup-email', person);
