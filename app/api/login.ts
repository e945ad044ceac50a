/*
 * Signs in with an email and password, and turns refusals by the service into errors with a
 * handled message. Status 429 is checked before the body is read, then come the field errors, and
 * last the session.
 */
import { getDeviceCarrier } from './getDeviceCarrier';
import { HandledLoginErrorMessages as Handled } from './sessionConstants';
import type { SignInAnswer } from './SignInAnswer';
import { sendJson } from './sendJson';

export interface Credentials {
  email: string;
  password: string;
}

/**
 * The order matters: "Temporarily unavailable" arrives as an email error, so the last line would
 * otherwise report it as an invalid email.
 */
function getRefusal({ email, password }: Record<string, string>): string | null {
  if (email === 'Temporarily unavailable') return Handled.LOGIN_DISABLED;
  if ([email, password].some((text) => text?.includes('leaked'))) return Handled.LEAKED_PASSWORD;
  return email || password ? Handled.INVALID_EMAIL : null;
}

export async function login(credentials: Credentials): Promise<SignInAnswer> {
  const deviceCarrier = await getDeviceCarrier();
  const response = await sendJson('login', { ...credentials, deviceCarrier });
  if (response.status === 429) throw new Error(Handled.TOO_MANY_ATTEMPTS);
  const answer = (await response.json()) as SignInAnswer;
  const refusal = getRefusal(answer.errors ?? {});
  if (refusal) throw new Error(refusal);
  // Checks for a session, because a failing service may return valid JSON without one.
  if (!answer.session) throw new Error(`Login failed with status ${response.status}`);
  return answer;
}
