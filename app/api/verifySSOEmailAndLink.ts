import { linkSSOAccount } from './linkSSOAccount';
import { verifySSOEmail } from './verifySSOEmail';

/** Verifies the email of an app account and links the account with the signed-in Velmor account. */
export async function verifySSOEmailAndLink(proof: { code: string; token: string }): Promise<void> {
  const { status, token } = await verifySSOEmail(proof);
  if (status !== 'unlinked-sso-account') throw new Error('Something went wrong');
  await linkSSOAccount({ token });
}
