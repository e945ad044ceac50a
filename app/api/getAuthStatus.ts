import { requestJson } from './requestJson';

export interface AuthStatus {
  status: string;
  /** Whether the family account that is signed in is free to be joined to this app. */
  vaidAvailable: boolean;
  /** Whether its user name is an e-mail address that the app accepts. */
  validUsername: boolean;
}

export async function getAuthStatus(): Promise<AuthStatus> {
  const answer = await requestJson<AuthStatus>('auth/sso/protected/auth-status', undefined, {
    method: 'GET',
  });
  if (answer.status !== 'ok') throw new Error('auth-status returned with non-ok status');
  return answer;
}
