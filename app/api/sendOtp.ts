import { requestJson } from './requestJson';

/**
 * Emails the user a code to verify the address. Returns a token, which `verifySSOEmail` needs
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
