import { requestJson } from './requestJson';

/** Sends a code to the email address. Returns the token of this verification. */
export async function sendOtp({ email }: { email: string }): Promise<string> {
  const { status, token } = await requestJson<{ status?: string; token?: string | null }>(
    'auth/sso/send-otp',
    { email },
  );
  if (status !== 'ok' || token == null) throw new Error();
  return token;
}
