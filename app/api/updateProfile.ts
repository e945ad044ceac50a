import { requestJson } from './requestJson';

/** Settles the names of an account; answers the token with which it can be linked. */
export async function updateProfile(profile: {
  token: string;
  firstName: string;
  lastName: string;
}): Promise<string> {
  return (await requestJson<{ token: string }>('auth/sso/update-profile', profile)).token;
}
