/*
 * Hands the support chat over to the given user in strict order: logout, hash, login, push token.
 */
import type { SignInAnswer } from '~/api/SignInAnswer';
import { supportChat } from '~/platform/supportChat/supportChat';

/** Whoever used the chat before leaves it first. */
export async function signInToSupportChat(
  { userId, intercomHash }: SignInAnswer,
  pushNotificationToken: string | null,
): Promise<void> {
  await supportChat.logout();
  // Without an accepted hash, no login is attempted and the chat stays logged out.
  if (!intercomHash || !(await supportChat.setUserHash(intercomHash))) return;
  const isSignedIn = await supportChat.loginUserWithUserAttributes({ userId: String(userId) });
  if (isSignedIn && pushNotificationToken) {
    await supportChat.sendTokenToIntercom(pushNotificationToken);
  }
}
