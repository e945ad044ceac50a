import { oauth, type InitialSsoData } from './oauth';
import { storeSsoTokens } from './ssoStore';

/**
 * Exchanges the callback URL of the sign-in pages for tokens, and stores them. Stores nothing and
 * returns false if the user has left the pages, because another sign-in may be in progress.
 */
export async function handleOauthWebviewCallback(
  callbackUrlWithCode: string,
  { codeVerifier }: InitialSsoData,
  isWanted: () => boolean,
): Promise<boolean> {
  const tokens = await oauth.getSsoTokensAfterLogin({ callbackUrlWithCode, codeVerifier });
  if (!isWanted()) return false;
  await storeSsoTokens(tokens);
  return true;
}
