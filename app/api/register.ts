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

/** Refused fields come back as `errors`; everything else that is no session is a failure. */
export async function register(fields: SignUpFields): Promise<SignInAnswer> {
  const deviceCarrier = await getDeviceCarrier();
  const response = await sendJson('register', { ...fields, deviceCarrier });
  const answer = (await response.json()) as SignInAnswer;
  if (!answer.errors && !answer.session) {
    throw new Error(`Registration failed with status ${response.status}`);
  }
  return answer;
}
