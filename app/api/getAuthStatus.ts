import { requestJson } from './requestJson';

export interface AuthStatus {
  status: string;
  /** Whether the signed-in Velmor account is not linked to an account of this app yet. */
  vaidAvailable: boolean;
  /** Whether the Velmor account's user name is an email address that the app accepts. */
  validUsername: boolean;
}

export async function getAuthStatus(): Promise<AuthStatus> {
  const answer = await requestJson<AuthStatus>('auth/sso/protected/auth-status', undefined, {
    method: 'GET',
  });
  if (answer.status !== 'ok') throw new Error('auth-status returned with non-ok status');
  return answer;
}
