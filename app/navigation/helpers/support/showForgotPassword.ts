import { supportChat } from '~/platform/supportChat/supportChat';

/**
 * Opens the support chat with a prepared message. The user can't sign in, so the chat starts with
 * an unidentified user.
 */
export async function showForgotPassword(): Promise<void> {
  await supportChat.loginUnidentifiedUser();
  supportChat.presentMessageComposer('I forgot my password');
}
