import { supportChat } from '~/platform/supportChat/supportChat';

/** For somebody who can't sign in, so the chat doesn't know them. */
export async function showForgotPassword(): Promise<void> {
  await supportChat.loginUnidentifiedUser();
  supportChat.presentMessageComposer('I forgot my password');
}
