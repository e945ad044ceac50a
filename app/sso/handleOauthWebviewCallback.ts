import { oauth, type InitialSsoData } from './oauth';
import { storeSsoTokens } from './ssoStore';

/**
 * Turns the hosted pages' answer into tokens. Raises when they can't be had. Who has left the pages
 * meanwhile gets none, and may be signing in another way: then it answers false.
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
