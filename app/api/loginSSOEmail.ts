import { requestJson } from './requestJson';

/** Asks how an e-mail signs in. */
export const loginSSOEmail = (email: string): Promise<{ status?: string }> =>
  requestJson('auth/sso/login-email', { email });
