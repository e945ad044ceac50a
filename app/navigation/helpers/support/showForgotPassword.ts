import { supportChat } from '~/platform/supportChat/supportChat';

/**
 * Opens the support chat for a user who can't sign in. The chat starts without the user's identity.
 */
export async function showForgotPassword(): Promise<void> {
  await supportChat.loginUnidentifiedUser();
  supportChat.presentMessageComposer('I forgot my password');
}
