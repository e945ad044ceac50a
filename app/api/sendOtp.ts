import { requestJson } from './requestJson';

/**
 * Emails the user a code that proves their address. Returns the token that `verifySSOEmail` needs
 * together with the code.
 */
export async function sendOtp({ email }: { email: string }): Promise<string> {
  const { status, token } = await requestJson<{ status?: string; token?: string | null }>(
    'auth/sso/send-otp',
    { email },
  );
  if (status !== 'ok' || token == null) throw new Error();
  return token;
}
