import { oauth, type InitialSsoData } from './oauth';
import { storeSsoTokens } from './ssoStore';

/** Turns the hosted pages' answer into tokens. Raises when they can't be had. */
export async function handleOauthWebviewCallback(
  callbackUrlWithCode: string,
  { codeVerifier }: InitialSsoData,
): Promise<void> {
  await storeSsoTokens(await oauth.getSsoTokensAfterLogin({ callbackUrlWithCode, codeVerifier }));
}
