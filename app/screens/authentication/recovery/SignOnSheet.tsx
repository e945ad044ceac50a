import { type ReactNode, useEffect } from 'react';
import { Box, Button } from '~/component-library';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import { supportChat } from '~/platform/supportChat/supportChat';
import { CentredLink } from '../parts/CentredLink';

/** Returns a function that opens the support chat for a user who is not signed in. */
function useUnidentifiedSupportChat(): () => void {
  useEffect(() => void supportChat.loginUnidentifiedUser(), []);
  return showSupportChat;
}

interface Props {
  children: ReactNode;
  buttonLabel: string;
  onContinue: () => void;
  onRequestClose: () => void;
}

/** A sheet about a failed sign-in, with a button for the next step and a link to the support. */
export function SignOnSheet({ children, buttonLabel, onContinue, onRequestClose }: Props) {
  const contactSupport = useUnidentifiedSupportChat();
  const closeAnd = (goOn: () => void) => () => {
    onRequestClose();
    goOn();
  };
  return (
    <Box ph={3} pt={4} pb={4} gap={3}>
      <Box gap={1}>{children}</Box>
      <Button width="full-width" label={buttonLabel} onPress={closeAnd(onContinue)} />
      <CentredLink label="Contact Support" onPress={closeAnd(contactSupport)} />
    </Box>
  );
}
