import { requestJson } from './requestJson';

export interface ProfileUpdateConfig {
  areNamesRequired: boolean;
  firstName?: string | null;
  lastName?: string | null;
}

export interface EmailVerification {
  /**
   * "unlinked-sso-account" if a Velmor account with this email exists. "profile-updates-required"
   * if the user must first create a Velmor account.
   */
  status?: string;
  token: string;
  config?: ProfileUpdateConfig;
}

/**
 * Checks a code that was sent by email. Throws an `ApiError` with status 412 if the code is wrong.
 */
export const verifySSOEmail = (proof: {
  code: string;
  token: string;
}): Promise<EmailVerification> => requestJson('auth/sso/verify-email', proof);
