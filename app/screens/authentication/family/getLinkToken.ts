import { exchangeToken } from '~/api/exchangeToken';
import { updateProfile } from '~/api/updateProfile';
import { validateSSOCreateAccountForm } from '~/api/validateSSOCreateAccountForm';
import type { Names } from '~/components/authentication/AuthUtils';

interface Request {
  email: string;
  names: Names;
  /** From the verified e-mail. */
  token: string;
  areNamesNew: boolean;
  /** From an earlier submission: the verified token can be traded once. */
  heldLinkToken: string | null;
}

/** The token with which the account can be joined to a family account, or why it can't be had. */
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
