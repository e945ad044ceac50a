import { requestJson } from './requestJson';

/** Has a code sent to the e-mail; answers the token that names this verification. */
export async function sendOtp({ email }: { email: string }): Promise<string> {
  const { status, token } = await requestJson<{ status?: string; token?: string | null }>(
    'auth/sso/send-otp',
    { email },
  );
  if (status !== 'ok' || token == null) throw new Error();
  return token;
}
