import { linkSSOAccount } from './linkSSOAccount';
import { verifySSOEmail } from './verifySSOEmail';

/**
 * Verifies the user's email, and then links their account in this app to the signed-in Velmor
 * account.
 */
export async function verifySSOEmailAndLink(proof: { code: string; token: string }): Promise<void> {
  const { status, token } = await verifySSOEmail(proof);
  if (status !== 'unlinked-sso-account') throw new Error('Something went wrong');
  await linkSSOAccount({ token });
}
