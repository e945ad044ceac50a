import { requestJson } from './requestJson';

/** Asks the service how the user with this email signs in. */
export const loginSSOEmail = (email: string): Promise<{ status?: string }> =>
  requestJson('auth/sso/login-email', { email });
