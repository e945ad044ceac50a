import { exchangeToken } from '~/api/exchangeToken';
import { updateProfile } from '~/api/updateProfile';
import { validateSSOCreateAccountForm } from '~/api/validateSSOCreateAccountForm';
import type { Names } from '~/components/authentication/AuthUtils';

interface Request {
  email: string;
  names: Names;
  /** The token from the verification of the email. */
  token: string;
  areNamesNew: boolean;
  /**
   * The link token from an earlier attempt. It must be reused, because `token` can be exchanged
   * only once.
   */
  heldLinkToken: string | null;
}

/**
 * Returns the token for linking the user’s account in this app to a Velmor account. If the service
 * rejects the name, returns the reason instead.
 */
export async function getLinkToken({
  email,
  names,
  token,
  areNamesNew,
  heldLinkToken,
}: Request): Promise<{ linkToken: string } | { refusal: string }> {
  const { status, message } = await validateSSOCreateAccountForm({ email, ...names });
  if (status === 'validation-error') return { refusal: message || 'An error occurred' };
  if (heldLinkToken) return { linkToken: heldLinkToken };
  return {
    linkToken: areNamesNew
      ? await updateProfile({ token, ...names })
      : await exchangeToken(token, 'link'),
  };
}
