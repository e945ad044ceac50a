import { requestJson } from './requestJson';

/**
 * Saves the user's first and last name. Returns the token with which their account can be linked to
 * a Velmor account.
 */
export async function updateProfile(profile: {
  token: string;
  firstName: string;
  lastName: string;
}): Promise<string> {
  return (await requestJson<{ token: string }>('auth/sso/update-profile', profile)).token;
}
