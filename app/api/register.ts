import { getDeviceCarrier } from './getDeviceCarrier';
import type { SignInAnswer } from './SignInAnswer';
import { sendJson } from './sendJson';

export interface SignUpFields {
  name: string;
  email: string;
  confirmEmail: string;
  password: string;
  token: string;
  signup_intent: readonly string[];
  signup_goals: { goalId: string; isPrimary: boolean }[];
}

/**
 * Creates an account. If the service rejects some fields, returns their error messages in `errors`.
 * Throws if the account could not be created for another reason.
 */
export async function register(fields: SignUpFields): Promise<SignInAnswer> {
  const deviceCarrier = await getDeviceCarrier();
  const response = await sendJson('register', { ...fields, deviceCarrier });
  const answer = (await response.json()) as SignInAnswer;
  if (!answer.errors && !answer.session) {
    throw new Error(`Registration failed with status ${response.status}`);
  }
  return answer;
}
