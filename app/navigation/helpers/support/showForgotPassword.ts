import { supportChat } from '~/platform/supportChat/supportChat';

/**
 * Opens the support chat with a prepared message. The chat does not know who the user is, because
 * they can't sign in.
 */
export async function showForgotPassword(): Promise<void> {
  await supportChat.loginUnidentifiedUser();
  supportChat.presentMessageComposer('I forgot my password');
}
