import { requestJson } from './requestJson';

/**
 * Saves the names of an account's owner. Returns the token with which the account can be linked.
 */
export async function updateProfile(profile: {
  token: string;
  firstName: string;
  lastName: string;
}): Promise<string> {
  return (await requestJson<{ token: string }>('auth/sso/update-profile', profile)).token;
}
