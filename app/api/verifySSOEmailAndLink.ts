import { linkSSOAccount } from './linkSSOAccount';
import { verifySSOEmail } from './verifySSOEmail';

/** Proves the e-mail of an app account and joins it to the family account that is signed in. */
export async function verifySSOEmailAndLink(proof: { code: string; token: string }): Promise<void> {
  const { status, token } = await verifySSOEmail(proof);
  if (status !== 'unlinked-sso-account') throw new Error('Something went wrong');
  await linkSSOAccount({ token });
}
