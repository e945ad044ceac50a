import { useEffect } from 'react';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import { supportChat } from '~/platform/supportChat/supportChat';

/** Opens the support chat for somebody who isn't signed in. */
export function useUnidentifiedSupportChat(): () => void {
  useEffect(() => void supportChat.loginUnidentifiedUser(), []);
  return showSupportChat;
}
